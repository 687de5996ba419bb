import type { QuantityRule } from '@/components/quantities/quantities';
import { formatDate } from '@/utils/dates';
import { formatNumber, sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { AttachmentItem } from '../types';
import type { ExportBill, ExportedItem, ItemToExport, SentItem } from './types';

/** Limits the quantity to what came in with the item. The back end checks how much of that is left. */
export const exportRule = (refusal: string): QuantityRule<ItemToExport> => ({
  field: 'soLuong_Xuat',
  limitsOf: ({ item: { soLuong } }) => [{ most: soLuong, note: `Tối đa: ${formatNumber(soLuong)}` }],
  refusal,
});

export const totalOf = (items: readonly ExportedItem[]) =>
  rounded(sumOf(items, ({ soLuong_Xuat }) => soLuong_Xuat));

export const sentItem = ({ item, soLuong_Xuat }: ItemToExport): SentItem => ({ ...item, soLuong_Xuat });

/** Removes the line break that specifications have after their first words. */
export const onOneLine = (tenQuyCach: string) => tenQuyCach.replace(/\r?\n/, '');

/** Requested quantity of a line, and the issued one if the response has it. */
export const amounts = (asked: number, issued?: number) => [
  `Yêu cầu: ${formatNumber(asked) || 0}`,
  ...(issued === undefined ? [] : [`Xuất: ${formatNumber(issued) || 0}`]),
];

/** Whether a bill requests an item; true as long as its lines aren't loaded. */
export const isAskedFor = (
  { id_NPL }: AttachmentItem,
  lines: readonly Pick<AttachmentItem, 'id_NPL'>[] | undefined,
) => lines?.some(line => line.id_NPL === id_NPL) ?? true;

export const billRows = (bill: ExportBill) => [
  { label: 'Tên khách hàng', value: bill.tenKhachHang },
  { label: 'Số lệnh cấp', value: bill.so_PhieuXuatKho },
  { label: 'Loại xuất kho', value: bill.ten_LoaiXuatKho },
  { label: 'Mã hàng', value: bill.maHang },
  { label: 'Ngày cấp', value: formatDate(bill.ngay_XuatKho, 'DD/MM/YYYY') },
  { label: 'Kho xuất', value: bill.ten_KhoXuat },
  { label: 'Kho nhập', value: bill.ten_KhoNhap },
  { label: 'Ghi chú', value: bill.ghiChu },
  { label: 'Người lập', value: bill.tenDayDu_Lap },
];
