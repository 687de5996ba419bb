import type { RecordRow } from '@/components/documents/RecordRows';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import type { SHULabel } from './types';

/** Rows with the data of a carton's label, in the label's order and with its own names. */
export const labelRows = (label: SHULabel): RecordRow[] => [
  { label: 'Site', value: label.tenChiNhanh },
  { label: 'CC - Season', value: label.maHang },
  { label: 'Model', value: asText(label.model) },
  { label: 'Size', value: label.tenCo_SanPham },
  { label: 'PO', value: label.po_ChiTiet },
  { label: 'PCB', value: label.so_SP },
  { label: 'Fabric PO/Lot', value: `${asText(label.po_Vai)}/${asText(label.lot_Vai)}` },
  { label: 'Order type', value: label.tenLoai_PO },
  { label: 'PKG Week', value: '' },
  { label: 'No', value: label.so_LenhCap },
  { label: 'Date', value: formatDate(label.ngayCap, 'DD/MM/YYYY') },
  { label: 'Order', value: `${asText(label.stt_Thung)}/${asText(label.soThung)}` },
];
