import type { ChiNhanh } from '../types';

export interface BoPhanItem {
  maBoPhan: string;
  tenBoPhan: string;
  /** Its step in the business. */
  maNghiepVu: string;
}

/** Pieces that a department handed over to the warehouse on a day. Fields this app doesn't know go back as they came. */
export interface GiaoNhanItem {
  maHang: string;
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong_SanPham: number;
  ngayNhap: string;
}

export interface GiaoNhanUpdate extends GiaoNhanItem {
  /** False deletes it. */
  tonTai?: boolean;
}

/** A colour and size that can be handed over. */
export interface GiaoNhanMauCoItem {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong_KeHoach: number;
  soLuong_DaNhap: number;
  soLuong_TrongNgay: number;
  /** How many have passed the check at the end of the line. */
  luyKeEndLine?: number | null;
  /** No more than those can be handed over. */
  isBatTheoLuyKe: boolean;
  /** What is handed over now: 0 until it is entered. */
  soLuong_Nhap: number;
}

export interface DeliverFilter {
  maCN: string;
  maBoPhan: string;
  search: string;
  /** "YYYY-MM-DD", as is the last day. */
  batDau: string;
  ketThuc: string;
}

/** What can be chosen for a new hand-over. What isn't chosen yet is left out. */
export interface CreateDeliverFilter {
  maCN: string;
  maBoPhan?: string;
  maHang?: string;
}

export interface CreateDeliverData {
  listChiNhanh: ChiNhanh[];
  listBoPhan: BoPhanItem[];
  listMaHang: { maHang: string }[];
  listMauCo: GiaoNhanMauCoItem[];
}

export interface DeliverRequest extends Required<CreateDeliverFilter> {
  listMauCo: readonly GiaoNhanMauCoItem[];
}
