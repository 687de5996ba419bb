import { forecastWeek } from '@/components/reports/capacityFigure';
import { maybe } from '@/services/response/responseAs';

import { branch } from '../types';

/** Stock of a branch for one customer. */
const stockOfCustomer = { tenKhachHang: '', soLuongThung: maybe(0), soLuong_SanPham: maybe(0) };
export type BaoCaoItem = typeof stockOfCustomer;

/** Fill level of a location in percent. */
const usedLocation = { phanTram: maybe(0) };
export type ViTriSuDungItem = typeof usedLocation;

export const inventoryReport = {
  listChiNhanh: [branch],
  listBaoCao: [stockOfCustomer],
  /** Time of the figures. */
  stockTime: '',
  listViTri: [usedLocation],
  duBaoKho: [forecastWeek],
};

/** Periods that the forecast can be shown for. */
export const LIST_COUNT_MONTH = [
  { countMonth: 4, nameCountMont: '4 tháng' },
  { countMonth: 6, nameCountMont: '6 tháng' },
  { countMonth: 8, nameCountMont: '8 tháng' },
];
