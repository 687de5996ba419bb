/*
 * Holds the limits for moving goods between two POs and works out what is sent. The two rules
 * bound the typed `soLuong_Xuat` by what is left of a line and allow whole numbers alone.
 * `linesToTransfer` puts the lines through them and returns the result beside the first reason
 * against sending it.
 */
import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { firstRefusal } from '@/utils/firstRefusal';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { leftLimit } from '../leftLimit';
import { canApprovalProduct } from '../permissions';
import type { CartonChuyenPOItem, MauCoChuyenPOItem, ThongTinPOChuyenItem, ThongTinPOItem } from './types';

const refusal = 'Nhập quá số lượng còn lại';

export const piecesRule: QuantityRule<MauCoChuyenPOItem> = {
  field: 'soLuong_Xuat',
  // With 12 left, `most` is 12 and the note names that number.
  limitsOf: ({ soLuong_ConLai }) => [
    {
      most: soLuong_ConLai,
      note: `Nhập quá số lượng đã nhập ${formatNumberWithoutDecimal(soLuong_ConLai)}`,
    },
  ],
  whole: true,
  refusal,
};

export const cartonsRule: QuantityRule<CartonChuyenPOItem> = {
  field: 'soLuong_Xuat',
  limitsOf: ({ soLuong_ConLai }) => [leftLimit(soLuong_ConLai)],
  whole: true,
  refusal,
};

interface Transfer {
  from: ThongTinPOItem | undefined;
  to: ThongTinPOChuyenItem | undefined;
  pieces: readonly MauCoChuyenPOItem[];
  cartons: readonly CartonChuyenPOItem[];
}

/** What is sent of the lines, and why it can't be. */
export function linesToTransfer({ from, to, pieces, cartons }: Transfer) {
  const listMauCo = quantitiesToSend(pieces, piecesRule);
  const listCarton = quantitiesToSend(cartons, cartonsRule);
  // All conditions are worked out before `firstRefusal` gets them, so those that read `to` need
  // `?.`. The clash of POs is looked for in all cartons held, the missing kind just in the lines
  // to be sent.
  return {
    listMauCo: listMauCo.lines,
    listCarton: listCarton.lines,
    refusal: firstRefusal([
      [!canApprovalProduct(), 'Tài khoản chưa được phân quyền'],
      [!to, 'Chưa chọn PO nhập'],
      [
        from?.id === to?.id_ThongTinPO && cartons.some(({ id_ListXuat }) => id_ListXuat === to?.id_ListXuat),
        'PO Nhập trùng với PO Xuất',
      ],
      [(listCarton.refusal ?? listMauCo.refusal) !== undefined, refusal],
      [
        listCarton.lines.some(line => line.id_Carton_Nhap == null || line.id_ListXuatNhap == null),
        'Vui lòng chọn loại thùng',
      ],
    ]),
  };
}
