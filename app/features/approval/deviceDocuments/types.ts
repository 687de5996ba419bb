interface Status {
  iddmTrangThai: number;
  tenTrangThai: string;
}

/** A decision that moves equipment from one branch to another. */
export interface DieuChuyenThietBiItem extends Status {
  id_QuyetDinh: number;
  soQuyetDinh: string;
  tieuDe: string;
  tenChiNhanhGui: string;
  tenChiNhanhNhan: string;
  tenKhoGui: string;
  tenKhoNhan: string;
  tenLoaiDieuChuyen: string;
  ngayLap: string;
  /** Who issued it. */
  tenDayDu: string;
}

/** A bill that takes equipment out of a warehouse, often to carry out a transfer. */
export interface PhieuXuatThietBiItem extends Status {
  id_PhieuXuat: number;
  soPhieuXuat: string;
  tenLoaiPhieuXuat: string;
  /** The transfer it carries out, if any. */
  soQuyetDinh?: string | null;
  idQuyetDinhDieuChuyen?: number | null;
  tenKho: string;
  tenChiNhanh: string;
  lyDo: string;
  ngayXuat: string;
  tenNguoiTao: string;
}

export interface TaiSanItem {
  tenTaiSan: string;
  kyHieu: string;
  tenHangSX: string;
  soLuong: number;
}

/** One level of a document's approval, in the order of signing. */
export interface PheDuyetItem {
  id: number;
  chucVu: string;
  /** Like the name null until the level is signed. */
  nhanVienDuyet: string | null;
  tenDayDu: string | null;
  thoiGianDuyet: string | null;
  /** Its signature completes the approval. */
  duyetCuoi: boolean;
}

export interface DeviceFilter {
  maCN: string;
  trangThai: number;
  search: string;
}
