import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumber, sumOf } from '@/utils/numbers';

import type { TrucQuanItem } from './types';

/** How long the goods on a location have been there, in whole days. */
export const ageOf = (ngay_NhapKho: string | undefined) =>
  ngay_NhapKho ? dayjs().diff(ngay_NhapKho, 'day') : 0;

/** Colour for the age of stock: red after a year, yellow after half a year. */
export const ageColor = (days: number) =>
  days > 364 ? AppColors.heart : days > 179 ? AppColors.warning : AppColors.secondary2;

export const linesOf = (cell: TrucQuanItem): string[] => [
  cell.tenKhachHang || 'KH: Trống',
  cell.maHang || 'MH: Trống',
  cell.tenChungLoaiVatTu || 'CL: Trống',
  cell.tenMau_VatTu || 'MM: Trống',
  `Cnt: ${formatNumber(cell.soCuon)}`,
  `Qty: ${formatNumber(cell.soLuong)}`,
];

export const titleOf = ({ title, data }: { title: string; data: Pick<TrucQuanItem, 'soLuong'>[] }) =>
  `${title}: ${formatNumber(sumOf(data, ({ soLuong }) => soLuong))}`;
