import type { State } from '@/components/rows/StateChip';
import { nameIn } from '@/utils/nameIn';

import { canAdminSafetyBook, canKiemTra1, canKiemTra2, canKiemTra3, canKiemTra4 } from './permissions';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

const NEW = 6;
const ENDED = 4;

/** Level of a check. New checks may have any other number, or none. */
export const checkAndGet_IdStatusLevel = (value: unknown): number =>
  [1, 2, 3, 4, 5].find(level => level === value) ?? NEW;

/** Statuses of a check in order, with the right to do the next step. */
export const states = [
  { id: NEW, name: 'Duyệt 1', mayAct: canKiemTra1 },
  { id: 1, name: 'Duyệt 2', mayAct: canKiemTra2 },
  { id: 2, name: 'Duyệt 3', mayAct: canKiemTra3 },
  { id: 3, name: 'Duyệt 4', mayAct: canKiemTra4 },
  { id: ENDED, name: 'Kết thúc', mayAct: () => false },
];

/** Status in which the user has to act; `undefined` if they can only read. */
export const ownState = () => states.find(({ mayAct }) => mayAct())?.id;

type Levelled = Pick<SafetyCheckDetail, 'idStatusLevel'>;

export const isNew = ({ idStatusLevel }: Levelled) => checkAndGet_IdStatusLevel(idStatusLevel) === NEW;

export const mayAct = ({ idStatusLevel }: Levelled) =>
  states.some(state => state.id === checkAndGet_IdStatusLevel(idStatusLevel) && state.mayAct());

export function stateOf({ idStatusLevel }: Levelled): State | undefined {
  const level = checkAndGet_IdStatusLevel(idStatusLevel);
  if (level === ENDED) return { name: 'Kết thúc', tone: 'done' };
  if (level === NEW) return { name: 'Đang kiểm tra', tone: 'draft' };
  const next = states.find(({ id }) => id === level);
  return next && { name: `Chờ ${next.name.toLowerCase()}`, tone: 'waits' };
}

export const mayTurnBack = (check: Levelled) => !isNew(check) && mayAct(check);
export const mayChangeAreas = (check: Levelled) => isNew(check) && canAdminSafetyBook();

export const areaName = (area: SafetyAreaItem) => nameIn(area) ?? `Khu vực ${area.id_KhuVuc}`;

export const slots = ['kiemTra1', 'kiemTra2', 'kiemTra3', 'kiemTra4'] as const;

/** Field for an area's result at its current level; `undefined` after the last level. */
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

/** Result of the last level that gave one. */
export const lastResult = (item: SafetyAreaItem): number | undefined =>
  slots.map(name => item[name]).findLast(result => result !== undefined);

const isOpen = (item: SafetyAreaItem) => {
  const slot = slotOf(item);
  return slot !== undefined && item[slot] === undefined;
};

/**
 * Number of areas that still need a result. Whoever records a check has to judge all areas; those who approve
 * it don't.
 */
export const leftIn = (check: SafetyCheckDetail) =>
  isNew(check) ? check.danhSachKiemTra.filter(isOpen).length : 0;
