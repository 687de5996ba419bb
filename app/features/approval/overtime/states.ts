import type { State } from '@/components/rows/StateChip';

const DRAFT = 0;
export const WAITING = 1;
export const SIGNED_1 = 2;
export const SIGNED_2 = 3;
export const APPROVED = 4;
export const REFUSED = 5;

const states: State[] = [
  { name: 'Đang lập', tone: 'waits' },
  { name: 'Chờ duyệt', tone: 'waits' },
  { name: 'Duyệt 1', tone: 'done' },
  { name: 'Duyệt 2', tone: 'done' },
  { name: 'Đã duyệt', tone: 'done' },
  { name: 'Không duyệt', tone: 'refused' },
];

export const otState = (trangThai: number) => states[trangThai] ?? states[DRAFT];

/** The quick filter of the list: none at first, and again when the chosen tab is pressed. */
export const NO_TAB = 0;
const NOT_APPROVED = 1;

export const tabs = [
  { id: NOT_APPROVED, name: 'Chưa duyệt' },
  { id: SIGNED_1, name: 'Duyệt 1' },
  { id: SIGNED_2, name: 'Duyệt 2' },
  { id: APPROVED, name: 'Duyệt 3' },
  { id: REFUSED, name: 'K.duyệt' },
];

export const isInTab = ({ trangThai }: { trangThai: number }, tab: number) =>
  tab === NO_TAB || (tab === NOT_APPROVED ? trangThai <= WAITING : trangThai === tab);
