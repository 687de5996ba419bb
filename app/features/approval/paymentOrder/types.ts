export interface DeNghiId {
  id_DeNghiThanhToan: number | string;
  loaiXNK: number;
}

export interface DeNghiDecision extends Pick<DeNghiId, 'id_DeNghiThanhToan'> {
  /** The state it was decided in: the back end refuses if somebody else was faster. */
  trangThai: number;
  loaiPheDuyet: string;
}

/** A request to pay what an import or export has cost. */
export interface DeNghiItem {
  id_DeNghiThanhToan: number;
  soDeNghi: string;
  ngayDeNghi: string;
  thanhTien: number;
  ten_LoaiThanhToan: string;
  /** 1 import, 2 export. */
  loaiXNK: number;
  tenLoaiXNK: string;
}

export interface DeNghiRecord extends DeNghiItem {
  trangThai: number;
  tenTrangThai: string;
  nguoiDeNghi: string;
  donViThuHuong: string;
  noiDung: string | null;
}

/** What one customs declaration has cost. */
export interface DeNghiLineItem {
  so_ToKhai: string;
  tenChiNhanh: string;
  tenKhachHang: string;
  soTien: number;
  listThongTin: { ten_ChiPhi: string; soTien: number }[];
}

export interface DeNghiFilter {
  search: string;
  trangThai: number;
  loaiXNK: number;
}
