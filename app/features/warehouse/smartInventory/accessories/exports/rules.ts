import type { QuantityRule } from '@/components/quantities/quantities';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { AttachmentItem } from '../types';
import type { ExportBill, ExportedItem, ItemToExport, SentItem } from './types';

/** No more can be issued of an item than came in with it; what is left of that, the back end knows best. */
export const exportRule = (refusal: string): QuantityRule<ItemToExport> => ({
  field: 'soLuong_Xuat',
  limitsOf: ({ item: { soLuong } }) => [{ most: soLuong, note: `Tối đa: ${formatNumber(soLuong)}` }],
  refusal,
});

export const totalOf = (items: readonly ExportedItem[]) =>
  rounded(items.reduce((sum, { soLuong_Xuat }) => sum + soLuong_Xuat, 0));

export const sentItem = ({ item, soLuong_Xuat }: ItemToExport): SentItem => ({ ...item, soLuong_Xuat });

/** Specifications break after their first words, and have one line here. */
export const onOneLine = (tenQuyCach: string) => tenQuyCach.replace(/\r?\n/, '');

/** What a line asks for, and what has been issued where that is told. */
export const amounts = (asked: number, issued?: number) => [
  `Yêu cầu: ${formatNumber(asked) || 0}`,
  ...(issued === undefined ? [] : [`Xuất: ${formatNumber(issued) || 0}`]),
];

/** Also while nobody knows yet what is asked for. */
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
