import { AppColors } from '@/theme';

export const CANCELLED = 2;
const WAITING = 3;
export const APPROVED = 4;

/** An approved day has a stamp in place of a name. */
export const bonusStates: Record<number, { name: string; color: string }> = {
  1: { name: 'SX xác nhận', color: AppColors.secondary2 },
  [CANCELLED]: { name: 'Huỷ duyệt', color: AppColors.danger },
  [WAITING]: { name: 'Chờ duyệt', color: AppColors.mangoTango },
};

/** A cancelled day can still be approved. */
export const canBeDecided = ({ trangThai }: { trangThai: number }) =>
  trangThai === CANCELLED || trangThai === WAITING;
