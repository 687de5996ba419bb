import { forecastWeek } from '@/components/reports/capacityFigure';
import { maybe } from '@/services/response/responseAs';

import { warehouse } from '../types';

/** What lies in stock of one fabric, as it is packed. */
export const stockItem = {
  maHang: '',
  chungLoai: '',
  tenMau: '',
  soKien: maybe(''),
  soCuon: 0,
  /** Quantity in yards. */
  soLuong: 0,
  /** Age in days. */
  tuoiTon: 0,
};
export type StockItem = typeof stockItem;

/** Stock of one age group. */
const stockTime = { thoiGian: '', soCuon: 0, soLuong: 0 };
export type StockTimeItem = typeof stockTime;

/** Row of shelves, with the number of its locations, and of those in use. */
const shelving = { day: '', tongViTri: 0, daSuDung: 0 };
export type ViTriSuDungItem = typeof shelving;

export const overview = {
  stockTime: [stockTime],
  listViTriSuDung: [shelving],
  listKho: [warehouse],
  duBaoKho: [forecastWeek],
};

export interface KhoId {
  id_Kho: number;
}
