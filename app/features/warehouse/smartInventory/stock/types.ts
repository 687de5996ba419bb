import { forecastWeek } from '@/components/reports/capacityFigure';
import { maybe } from '@/store/told';

import { warehouse } from '../types';

/** What lies in stock of one fabric, as it is packed. */
export const stockItem = {
  maHang: '',
  chungLoai: '',
  tenMau: '',
  soKien: maybe(''),
  soCuon: 0,
  /** In yards. */
  soLuong: 0,
  /** In days. */
  tuoiTon: 0,
};
export type StockItem = typeof stockItem;

/** How much has been in stock for how long. */
const stockTime = { thoiGian: '', soCuon: 0, soLuong: 0 };
export type StockTimeItem = typeof stockTime;

/** The locations in a row of shelving, and those of them where something lies. */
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
