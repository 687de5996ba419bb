import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { isNoBranch } from '@/components/select/BranchField';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { firstError } from '@/utils/validation';

import { leftLimit } from '../leftLimit';
import { canApprovalProduct } from '../permissions';
import { texts } from '../texts';
import type { ViTri } from '../types';
import type {
  CartonChuyenPOItem,
  CartonNhapItem,
  MauCoChuyenPOItem,
  ThongTinPOChuyenItem,
  ThongTinPOItem,
} from './types';

const refusal = 'Nhập quá số lượng còn lại';

export const piecesRule: QuantityRule<MauCoChuyenPOItem> = {
  field: 'soLuong_Xuat',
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

/** Number of a receiving PO, with its packing list if it has several. */
export const nameOfReceiver = (
  { id_ThongTinPO, id_ListXuat, po_No }: ThongTinPOChuyenItem,
  all: readonly ThongTinPOChuyenItem[] = [],
) =>
  all.filter(other => other.id_ThongTinPO === id_ThongTinPO).length > 1
    ? `${po_No} (packing list ${id_ListXuat})`
    : po_No;

type Place = Pick<MauCoChuyenPOItem, 'id_ViTriKho_Nhap' | 'ma_ViTriKho_Nhap'>;

/** Resets the chosen location if it isn't available, as another branch has other locations. */
export const fitPlace = <Line extends Place>(
  line: Line,
  read: Line,
  locations: readonly ViTri[] = [],
): Line =>
  locations.some(({ id }) => id === line.id_ViTriKho_Nhap)
    ? line
    : { ...line, id_ViTriKho_Nhap: read.id_ViTriKho_Nhap, ma_ViTriKho_Nhap: read.ma_ViTriKho_Nhap };

/** Resets the chosen kind of carton if it isn't available, as another PO has other cartons. */
export const fitKind = <Line extends CartonNhapItem>(
  line: Line,
  read: Line,
  kinds: readonly CartonNhapItem[] = [],
): Line => {
  const { mauCo_Nhap, id_Carton_Nhap, id_ListXuatNhap } = read;
  return kinds.some(kind => kind.id_Carton_Nhap === line.id_Carton_Nhap)
    ? line
    : { ...line, mauCo_Nhap, id_Carton_Nhap, id_ListXuatNhap };
};

interface Transfer {
  maChiNhanh: string;
  from: ThongTinPOItem | undefined;
  to: ThongTinPOChuyenItem | undefined;
  pieces: readonly MauCoChuyenPOItem[];
  cartons: readonly CartonChuyenPOItem[];
}

/** Returns the lines to send, or the reason why they can't be sent. */
export function linesToTransfer({ maChiNhanh, from, to, pieces, cartons }: Transfer) {
  const listMauCo = quantitiesToSend(pieces, piecesRule);
  const listCarton = quantitiesToSend(cartons, cartonsRule);
  return {
    listMauCo: listMauCo.lines,
    listCarton: listCarton.lines,
    refusal: firstError([
      [!canApprovalProduct(), 'Tài khoản chưa được phân quyền'],
      [isNoBranch(maChiNhanh), texts.noBranch],
      [!to, 'Chưa chọn PO nhập'],
      [
        from?.id === to?.id_ThongTinPO && cartons.some(({ id_ListXuat }) => id_ListXuat === to?.id_ListXuat),
        'PO Nhập trùng với PO Xuất',
      ],
      [(listCarton.refusal ?? listMauCo.refusal) !== undefined, refusal],
      [
        listCarton.lines.some(
          line => line.id_Carton_Nhap === undefined || line.id_ListXuatNhap === undefined,
        ),
        'Vui lòng chọn loại thùng',
      ],
    ]),
  };
}
