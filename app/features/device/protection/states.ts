import type { State } from '@/components/rows/StateChip';
import { AppColors } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { Area, Equipment, LaborProtectionItem, Position, Unit } from './types';

export const usageOf = (inUse: boolean): State =>
  inUse ? { name: 'Đang sử dụng', tone: 'done' } : { name: 'Ngừng sử dụng', tone: 'refused' };

/** Result of a check. */
export const resultOf = (passed: boolean): State =>
  passed ? { name: 'Đạt', tone: 'done' } : { name: 'Không đạt', tone: 'refused' };

/** Icon and state of an extinguisher: out of use, passed or not passed. Without a check it counts as not passed. */
export function signOf({ tinhTrangSuDung, ketQuaKT }: LaborProtectionItem) {
  if (!tinhTrangSuDung) return { icon: 'fire', color: AppColors.danger, state: usageOf(false) };
  const icon = 'fire-extinguisher';
  const waits: State = { name: 'Chưa đạt', tone: 'waits' };
  return ketQuaKT
    ? { icon, color: AppColors.deepAccent, state: resultOf(true) }
    : { icon, color: 'orange', state: waits };
}

/** Empty if the equipment has no position. */
export const positionOf = ({ viTri }: Pick<Equipment, 'viTri'>) => (viTri ? `Số ${viTri}` : '');

/** Name with area and position, which tell equipment of the same name apart. */
export const nameOf = (item: Equipment, tenThietBi: string | undefined) =>
  phrase`${tenThietBi} - ${item.ten_KhuVuc}, ${positionOf(item).toLowerCase()}`;

export interface Place {
  donVi: Unit;
  khuVuc: Area;
  viTri: Position;
}

export const placeOf = ({ donViID, tenDonVi, id_KhuVuc, ten_KhuVuc, ...item }: Equipment): Place => ({
  donVi: { donViID, tenDonVi },
  khuVuc: { id_KhuVuc, ten_KhuVuc },
  viTri: { id_ViTri: item.viTri, tenViTri: positionOf(item) },
});
