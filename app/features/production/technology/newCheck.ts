import replaceChiNhanh from '@/utils/shorteners';

import type { SewingTeam } from './teams';
import { type CheckKind, type MaHangItem, type OpenedCheck, OPERATIONS } from './types';

/** Choices for a new check. One of improvements only needs `unit`, a team that stands for its branch. */
export interface Chosen {
  unit?: SewingTeam;
  team?: SewingTeam;
  item?: MaHangItem;
}

/** Conditions that keep a check from starting, each with its message. */
export const refusals = (
  kind: CheckKind,
  { unit, team, item }: Chosen,
): [refused: boolean, text: string][] => [
  [!unit, 'Bạn chưa chọn chi nhánh'],
  [kind === OPERATIONS && !team, 'Bạn chưa chọn tổ may'],
  [kind === OPERATIONS && !item, 'Bạn chưa chọn mã hàng'],
];

export const newCheck = (idLoaiKiem: CheckKind, { unit, team, item }: Chosen): OpenedCheck => ({
  idLoaiKiem,
  isAdd: true,
  tenChiNhanh: replaceChiNhanh(unit?.tenDonVi),
  donViID: unit?.donViID ?? 0,
  maDonVi: unit?.maDonVi,
  phongBanId: team?.phongBanID ?? 0,
  tenPhongBan: team?.tenPhongBan ?? '',
  maHang: item?.maHang ?? '',
  id_MaHang: item?.id_MaHang,
});
