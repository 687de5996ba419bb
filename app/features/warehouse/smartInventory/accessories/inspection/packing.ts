import { type PackedAmounts, packingRule } from '../packing/rule';
import type { Packing } from '../packing/usePacking';
import { postAddAttachmentToCarton } from './requests';
import type { InspectionLine } from './types';

const amountsOf = ({ soLuong_ThucTe, soLuong_ItemDetail }: InspectionLine): PackedAmounts => ({
  planned: soLuong_ThucTe,
  packed: soLuong_ItemDetail,
});

/** Options for putting inspected accessories into cartons. */
export const packing: Packing<InspectionLine> = {
  sheetTitle: 'Nhập mới phụ liệu',
  button: 'Thêm vào carton',
  idOf: ({ id_VatTu }) => id_VatTu,
  rule: packingRule('soLuong', amountsOf),
  amountsOf,
  send: postAddAttachmentToCarton,
};
