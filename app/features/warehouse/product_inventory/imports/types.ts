import type { ChiNhanh, MaHangItem, ViTri } from '../types';

/** The states an import can be listed by. */
export const LIST_STATUS_IMPORT = [
  { id: 0, name: 'Chờ xác nhận' },
  { id: 4, name: 'Đã xác nhận' },
];

export interface NhapKhoId {
  id_NhapKho: number;
}

/** Finished goods of one PO that came into the warehouse together. */
export interface NhapKhoTPItem extends NhapKhoId {
  ngay_NhapKho: string;
  maHang: string;
  po_No: string;
  ma_ViTriKho: string;
  /** Hanging goods are counted by piece, the others by carton. */
  hangTreo: boolean;
  soLuong_SanPham: number;
  soLuong_Thung: number;
  ten_LoaiNhapKho?: string | null;
  /** 0 waits to be confirmed, 4 is confirmed, 3 was deleted. */
  trangThai: number;
}

/** A colour and size of an import of hanging goods. */
export interface NhapKhoMauCoItem {
  id: number;
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  ma_ViTriKho: string;
  soLuong_SanPham: number;
  soLuong_KeHoach: number;
  /** By other imports. */
  soLuong_DaNhap: number | null;
}

/** One kind of carton of an import. */
export interface NhapKhoCartonItem {
  id: number;
  mauCo: string | null;
  id_ViTriKho: number;
  ma_ViTriKho: string;
  soLuong: number;
  soLuong_KeHoach: number;
  soLuong_DaNhap: number | null;
}

export interface ImportFilter {
  maCN: string;
  status: number;
  search: string;
  /** "YYYY-MM-DD", as is the last day. */
  tuNgay: string;
  denNgay: string;
}

/** The whole import goes back, its day as "DD/MM/YYYY". */
export interface ImportUpdate extends NhapKhoTPItem {
  listMauCo: readonly NhapKhoMauCoItem[];
  listCarton: readonly NhapKhoCartonItem[];
}

/** What can be chosen for a new import. What isn't chosen yet is left out. */
export interface CreateFilter {
  maCN: string;
  maHang?: string;
  id_KeHoachXuatHang?: number;
  id_thongTinPO?: number;
}

export interface POItem {
  id: number;
  po_No: string;
  hangTreo: boolean;
}

/** A colour and size of a PO's plan. */
export interface MauCoKeHoachItem {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  keHoach: number;
  daNhap: number;
  /** What comes in now: 0 until it is entered. */
  soLuong_SanPham: number;
}

/** One kind of carton of a PO's plan. */
export interface CartonKeHoachItem {
  mauCo: string | null;
  soLuong_Carton_KH: number;
  soLuong_DaNhap: number;
  /** The plan no longer has it. */
  huyOrXoa: boolean;
  /** What comes in now: 0 until it is entered. */
  soLuong_Nhap: number;
}

/** Of a carton, in centimetres. */
export interface KichThuoc {
  chieuDai?: number | string | null;
  chieuRong?: number | string | null;
  chieuCao?: number | string | null;
}

export interface CreateData {
  listChiNhanh: ChiNhanh[];
  listMaHang: MaHangItem[];
  listPO: POItem[];
  listViTri: ViTri[];
  kichThuoc: KichThuoc | null;
  listMauCo: MauCoKeHoachItem[];
  listCarton: CartonKeHoachItem[];
}

export interface ImportRequest extends Record<keyof KichThuoc, string> {
  maCN: string;
  id_thongTinPO: number;
  id_ViTriKho: number;
  /** Cubic metres, with two decimals. */
  cbm: string;
  listMauCo: readonly MauCoKeHoachItem[];
  listCarton: readonly CartonKeHoachItem[];
}
