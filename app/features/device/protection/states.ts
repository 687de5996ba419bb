import type { State } from '@/components/rows/StateChip';
import { AppColors } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { Equipment } from './types';

interface Condition {
  tinhTrangSuDung?: boolean;
  ketQuaKT?: boolean;
}

interface Sign {
  state: State;
  icon: string;
  color: string;
}

/** Whether it would help in a fire. */
export function signOf({ tinhTrangSuDung, ketQuaKT }: Condition): Sign {
  const icon = 'fire-extinguisher';
  if (!tinhTrangSuDung)
    return { state: { name: 'Ngừng sử dụng', tone: 'refused' }, icon: 'fire', color: AppColors.danger };
  return ketQuaKT
    ? { state: { name: 'Đạt', tone: 'done' }, icon, color: AppColors.deepAccent }
    : { state: { name: 'Không đạt', tone: 'waits' }, icon, color: 'orange' };
}

/** Which one it is of several that look alike. */
export const nameOf = ({ tenThietBi, ten_KhuVuc, viTri }: Equipment) =>
  phrase`${tenThietBi} - ${ten_KhuVuc}, số ${viTri}`;
