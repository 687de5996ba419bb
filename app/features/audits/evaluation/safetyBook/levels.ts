import type { State } from '@/components/rows/StateChip';
import { nameIn } from '@/utils/nameIn';

import { canAdminSafetyBook, canKiemTra1, canKiemTra2, canKiemTra3, canKiemTra4 } from './permissions';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

const NEW = 6;
const ENDED = 4;

/** A check that nobody has handed on yet may have any other level, or none. */
export const checkAndGet_IdStatusLevel = (value: unknown): number =>
  [1, 2, 3, 4, 5].find(level => level === value) ?? NEW;

/** The states of a check by its level, in their order, with who goes on with it. */
export const states = [
  { id: NEW, name: 'Duyệt 1', mayAct: canKiemTra1 },
  { id: 1, name: 'Duyệt 2', mayAct: canKiemTra2 },
  { id: 2, name: 'Duyệt 3', mayAct: canKiemTra3 },
  { id: 3, name: 'Duyệt 4', mayAct: canKiemTra4 },
  { id: ENDED, name: 'Kết thúc', mayAct: () => false },
];

/** Where the user has something to do; none for who can only read. */
export const ownState = () => states.find(({ mayAct }) => mayAct())?.id;

type Levelled = Pick<SafetyCheckDetail, 'idStatusLevel'>;

export const isNew = ({ idStatusLevel }: Levelled) => checkAndGet_IdStatusLevel(idStatusLevel) === NEW;

export const mayAct = ({ idStatusLevel }: Levelled) =>
  states.some(state => state.id === checkAndGet_IdStatusLevel(idStatusLevel) && state.mayAct());

export function stateOf({ idStatusLevel }: Levelled): State | undefined {
  const level = checkAndGet_IdStatusLevel(idStatusLevel);
  if (level === ENDED) return { name: 'Kết thúc', tone: 'done' };
  const next = states.find(({ id }) => id === level);
  return next && { name: `Chờ ${next.name.toLowerCase()}`, tone: 'waits' };
}

export const mayTurnBack = (check: Levelled) => !isNew(check) && mayAct(check);
export const mayChangeAreas = (check: Levelled) => isNew(check) && canAdminSafetyBook();

export const areaName = (area: SafetyAreaItem) => nameIn(area) ?? `Khu vực ${area.id_KhuVuc}`;

export const slots = ['kiemTra1', 'kiemTra2', 'kiemTra3', 'kiemTra4'] as const;

/** Where an area's result is recorded, by its own level; after the last one nowhere. */
export function slotOf({ idStatusLevel }: Levelled): (typeof slots)[number] | undefined {
  const level = checkAndGet_IdStatusLevel(idStatusLevel);
  return slots[level === NEW ? 0 : level - 1];
}

/** An area with the result that was just given. */
export function recorded(item: SafetyAreaItem, ketQua: number): SafetyAreaItem {
  const slot = slotOf(item);
  return slot ? { ...item, [slot]: ketQua } : item;
}

export const withArea = (
  check: SafetyCheckDetail,
  id: number,
  next: (item: SafetyAreaItem) => SafetyAreaItem,
): SafetyCheckDetail => ({
  ...check,
  danhSachKiemTra: check.danhSachKiemTra.map(item => (item.id_ChiTiet === id ? next(item) : item)),
});

/** The last level that said something. */
export const lastResult = (item: SafetyAreaItem): number | undefined =>
  slots.map(name => item[name]).findLast(result => result !== undefined);

const isOpen = (item: SafetyAreaItem) => {
  const slot = slotOf(item);
  return slot !== undefined && item[slot] === undefined;
};

/** How many areas still need a result: whoever records a check looks at all, who approves needn't say it of each. */
export const leftIn = (check: SafetyCheckDetail) =>
  isNew(check) ? check.danhSachKiemTra.filter(isOpen).length : 0;
