import type { QuantityRule } from '@/components/quantities/quantities';
import { quantitiesToSend } from '@/components/quantities/quantities';
import { firstError } from '@/utils/validation';

import { leftLimit } from '../leftLimit';
import { canImportProduct } from '../permissions';
import type { Target, TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

const refusal = 'Nhập quá số lượng tại vị trí';

export const piecesRule: QuantityRule<TrucQuanMauCoItem> = {
  field: 'soLuong_Chuyen',
  limitsOf: ({ soLuong_SanPham }) => [{ most: soLuong_SanPham, note: refusal }],
  whole: true,
  refusal,
};

export const cartonsRule: QuantityRule<TrucQuanCartonItem> = {
  field: 'soLuong_Chuyen',
  limitsOf: ({ soLuong_ConLai }) => [leftLimit(soLuong_ConLai)],
  whole: true,
  refusal,
};

interface Move<Line> {
  /** Location that the goods are on now. */
  id_ViTriKho: number;
  id_ThongTinPO: number | undefined;
  target: Target | undefined;
  lines: readonly Line[];
}

/** Returns the lines of a PO to move, or the reason why they can't be moved. */
export function linesToMove<Line>(
  { id_ViTriKho, id_ThongTinPO, target, lines }: Move<Line>,
  rule: QuantityRule<Line>,
) {
  const sent = quantitiesToSend(lines, rule);
  return {
    lines: sent.lines,
    refusal: firstError([
      [!canImportProduct(), 'Tài khoản chưa được phân quyền'],
      [id_ThongTinPO === undefined, 'Chưa chọn PO'],
      [target === undefined, 'Vui lòng chọn 1 vị trí'],
      [sent.refusal !== undefined, refusal],
      [target?.id === id_ViTriKho, 'Bạn đã chọn vị trí trùng với vị trí hiện tại'],
    ]),
  };
}
