import { maybe } from '@/services/response/responseAs';
import type { Numeric } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';

import type { QCLineConfig } from '../qcLine/types';

/** Where a garment is measured, with the size it should have there. */
export const pointOfMeasure = {
  viTri_ID: 0,
  diemDo: '',
  /** How to measure. */
  ghiChu: maybe(''),
  /** "cm" or "inch". */
  donViTinh: maybe(''),
  kichCo: maybe(0),
  saiSoTren: 0,
  saiSoDuoi: 0,
};
export type PointOfMeasure = typeof pointOfMeasure;

/** What the inspector notes at a point. */
export interface Measured {
  kichCoThucTe: Numeric;
  hinhAnh?: Photo;
}

export type MeasurePoint = PointOfMeasure & Measured & { edited: boolean };

export interface Measurement extends Pick<
  QCLineConfig,
  'phongBanID' | 'size' | 'color' | 'qcType' | 'cumKCS'
> {
  /** The `id` of an item of the line. */
  maHang: number;
  values: MeasurePoint[];
}

export interface MeasureParams {
  config: QCLineConfig;
  /** The code of the item. */
  itemName?: string;
  /** Called when the user leaves the screen. */
  onDone?: () => void;
}

/** How many garments of an item were within their tolerances on a day, and how many not. */
export const measuredItemCount = {
  phongBanID: maybe(0),
  tenBoPhan: '',
  maHang: '',
  dat: maybe(0),
  khongDat: maybe(0),
};
export type MeasuredItemCount = typeof measuredItemCount;

export interface StatisticsQuery {
  donViID: number;
  phongBanID?: number;
  /** "DD/MM/YYYY". */
  ngay: string;
  loaiKiem: number;
}

export interface ChecksQuery {
  donViID?: number;
  phongBanID?: number;
  ngayKiem?: string;
  loaiKiem?: number;
  maNSID?: number;
  danChuyenID?: number;
  tenMau?: string;
  tenCo?: string;
  trangThai?: number;
}

/** A garment that was measured. */
export const measuredGarment = {
  idKiem: 0,
  thoiGianTao: '',
  tenBoPhan: '',
  maHang: '',
  tenMau: '',
  tenCo: '',
  khongDat: false,
};
export type MeasuredGarment = typeof measuredGarment;

export const checkedPoint = {
  diemDo: '',
  /** "cm" or "inch". */
  donViTinh: maybe(''),
  kichCoChuan: 0,
  kichCoThucTe: 0,
  saiSoTren: 0,
  saiSoDuoi: 0,
};
export type CheckedPoint = typeof checkedPoint;

/** An item that was measured on a day. */
export const measuredItem = { danChuyenID: 0, maHang: '' };
export type MeasuredItem = typeof measuredItem;

export interface ColourSizeQuery {
  maHang: string;
  ngay: string;
  loaiKiem: number;
}

export const colourSizeCounts = {
  results: [{ tenMau: '', tenCo: '', dat: 0, khongDat: 0 }],
  /** Number of measured garments of each colour, size and line. */
  daKiem: [{ tenMau: '', tenCo: '', tenBoPhan: '', daKiem: 0 }],
};
export type ColourSizeCounts = typeof colourSizeCounts;
