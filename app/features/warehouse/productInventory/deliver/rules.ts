import {
  type Limit,
  quantitiesToSend,
  quantityOf,
  type QuantityRule,
} from '@/components/quantities/quantities';
import { isNoBranch } from '@/components/select/BranchField';
import dayjs, { sameDay } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { firstError } from '@/utils/validation';

import { canApprovalProduct, canImportProduct, isAdminDeliverAndReceive } from '../permissions';
import { texts } from '../texts';
import type { BoPhanItem, CreateDeliverFilter, GiaoNhanItem, GiaoNhanMauCoItem } from './types';

/** Stands for no chosen department. */
export const noDepartment: BoPhanItem = { maBoPhan: '00', tenBoPhan: 'Chọn bộ phận', maNghiepVu: '00' };

/** Limits: the planned quantity and, if `isBatTheoLuyKe` is set, what has passed the final check. */
function limitsOf(line: GiaoNhanMauCoItem): Limit[] {
  const { luyKeEndLine, soLuong_KeHoach, soLuong_DaNhap } = line;
  const planned = {
    most: soLuong_KeHoach - soLuong_DaNhap,
    note: `Nhập quá số lượng kế hoạch: ${formatNumber(soLuong_KeHoach)}`,
  };
  const checked = {
    most: (luyKeEndLine ?? 0) - soLuong_DaNhap,
    note: `Nhập quá số lượng KCS Endline: ${formatNumber(luyKeEndLine)}`,
  };
  return line.isBatTheoLuyKe ? [checked, planned] : [planned];
}

export const piecesRule: QuantityRule<GiaoNhanMauCoItem> = {
  field: 'soLuong_Nhap',
  limitsOf,
  refusal: 'Nhập quá số lượng',
  whole: true,
};

/** Difference between the total handed over and the limit; negative if more can be handed over. */
export const balanceOf = (line: GiaoNhanMauCoItem) =>
  line.soLuong_DaNhap +
  quantityOf(line, piecesRule) -
  (line.isBatTheoLuyKe ? (line.luyKeEndLine ?? 0) : line.soLuong_KeHoach);

export const mayHandOver = () => canApprovalProduct() || canImportProduct();
export const rightRefusal = () => (mayHandOver() ? undefined : 'Bạn chưa được phân quyền');

export const NO_QUANTITY = 'Chưa nhập số lượng';

/** Returns the lines of a new handover to send, or the reason why they can't be sent. */
export function piecesToSend(
  { maCN, maBoPhan, maHang }: CreateDeliverFilter,
  pieces: readonly GiaoNhanMauCoItem[],
) {
  const { lines, refusal } = quantitiesToSend(pieces, piecesRule);
  return {
    lines,
    refusal:
      rightRefusal() ??
      firstError([
        [isNoBranch(maCN), texts.noBranch],
        [!maBoPhan, 'Chưa chọn bộ phận'],
        [!maHang, 'Chưa chọn mã hàng'],
      ]) ??
      refusal ??
      firstError([[!lines.length, NO_QUANTITY]]),
  };
}

/** Whether the user may correct a handover: on its own day everybody, later only administrators. */
export const canChange = ({ ngayNhap }: GiaoNhanItem) =>
  sameDay(ngayNhap, dayjs()) || isAdminDeliverAndReceive();
