export interface BangTinhId {
  maHang_ID: number | string;
}

export interface BangTinhDecision extends BangTinhId {
  /** The stage it was decided in: the back end refuses if somebody else was faster. */
  trangThai: number | undefined;
  loaiPheDuyet: string;
}

/** The costing of an item. */
export interface BangTinhItem {
  maHang_ID: number;
  maHang: string;
  tenKieuDangSanPham: string;
  giaCM: number;
  ngayLap: string;
  /** Its cancellation is asked for. */
  deNghi_HuyDuyet: boolean;
  /** Submitted for the first approval; this and the next two stay set as the plan moves on. */
  trinhDuyet1: boolean;
  giamDocPD: boolean;
  pheDuyet2: boolean;
}

/** What one piece sells for and costs, in dollars. */
export interface BangGia {
  giaFOB: number;
  giaNPL: number;
  giaVanChuyen: number;
  giaCM: number;
  chiPhiMay: number;
  loiNhuan: number;
}

/** The plan's sheet, whose prices are those of its first variant, P1. */
export interface BangTinhRecord extends BangTinhItem, BangGia {
  tenKhachHang: string;
  soLuong: number;
  hinhAnh: string | null;
}

/** The second variant, made once the first is approved. */
export interface ThongTinP2 extends BangGia {
  daDuyet: boolean;
}

export interface VatTuItem {
  tenChungLoaiVatTu: string;
  dinhMuc_DatHang: number;
  donGia: number;
  thanhTien: number;
  tenNhaCungCap: string;
}

export interface BangTinhFilter {
  maCN: string;
  trangThai: number;
  search: string;
}
