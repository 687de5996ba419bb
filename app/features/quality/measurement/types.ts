import type { Numeric } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';

import type { QCLineConfig } from '../qcLine/types';

/** Where a garment is measured, with the size it should have there. */
export interface PointOfMeasure {
  viTri_ID: number;
  diemDo: string;
  /** How to measure. */
  ghiChu?: string | null;
  /** "cm" or "inch". */
  donViTinh?: string | null;
  kichCo: Numeric;
  saiSoTren: Numeric;
  saiSoDuoi: Numeric;
}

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
  /** When the user leaves by the title bar. */
  onDone?: () => void;
}

/** How many garments of an item were within their tolerances on a day, and how many not. */
export interface MeasuredItemCount {
  phongBanID: number;
  tenBoPhan: string;
  maHang: string;
  dat: number;
  khongDat: number;
}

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
export interface MeasuredGarment {
  idKiem: number;
  thoiGianTao: string;
  tenBoPhan: string;
  maHang: string;
  tenMau: string;
  tenCo: string;
  khongDat: boolean;
}

export interface CheckedPoint extends Omit<PointOfMeasure, 'viTri_ID' | 'kichCo' | 'ghiChu'> {
  kichCoChuan: number;
  kichCoThucTe: number;
}

/** An item that was measured on a day. */
export interface MeasuredItem {
  danChuyenID: number;
  maHang: string;
}

export interface ColourSizeCounts {
  results: { tenMau: string; tenCo: string; dat: number; khongDat: number }[];
  /** By line. */
  daKiem: { tenMau: string; tenCo: string; tenBoPhan: string; daKiem: number }[];
}
