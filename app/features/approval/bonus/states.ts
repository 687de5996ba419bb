import type { State } from '@/components/rows/StateChip';

export const CANCELLED = 2;
const WAITING = 3;
export const APPROVED = 4;

/** An approved day has no entry: the screen shows a stamp instead. */
export const bonusStates: Record<number, State> = {
  1: { name: 'SX xác nhận', tone: 'done' },
  [CANCELLED]: { name: 'Huỷ duyệt', tone: 'refused' },
  [WAITING]: { name: 'Chờ duyệt', tone: 'waits' },
};

/** A cancelled day can still be approved. */
export const canBeDecided = ({ trangThai }: { trangThai: number }) =>
  trangThai === CANCELLED || trangThai === WAITING;
