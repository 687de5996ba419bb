import { hasRight } from '@/utils/PermissionHelpers';

/** Files opinions, and follows each up to its result. */
export const canTongHopYKienNguoiLaoDong = hasRight('tong_hop_y_kien_nguoi_lao_dong');
export const canViewTongHopYKienNguoiLaoDong = hasRight('xem_tong_hop_y_kien_nguoi_lao_dong');
