import { type PackedAmounts, packingRule } from '../packing/rule';
import type { Packing } from '../packing/usePacking';
import { postImportInventoryBillDetail } from './requests';
import type { ImportLine } from './types';

const amountsOf = ({ soLuong_NhapKho, soLuong_DaNhap }: ImportLine): PackedAmounts => ({
  planned: soLuong_NhapKho,
  packed: soLuong_DaNhap,
});

const rule = packingRule('soLuong_Nhap', amountsOf, { sendsZeros: true });

/** Options for putting the accessories of a bill into cartons. */
export const packingOf = (id_PhieuNhapKho: number, sheetTitle: string): Packing<ImportLine> => ({
  sheetTitle,
  button: 'Thêm',
  idOf: ({ id_NPL }) => id_NPL,
  rule,
  amountsOf,
  send: (id_Carton, lines, onSuccess) =>
    postImportInventoryBillDetail(
      id_PhieuNhapKho,
      lines.map(line => ({ ...line, id_Carton })),
      onSuccess,
    ),
});
