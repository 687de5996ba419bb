import type { State } from '@/components/rows/StateChip';
import { AppColors } from '@/theme';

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
