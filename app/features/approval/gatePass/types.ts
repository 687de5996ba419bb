export interface PhieuRaCongId {
  id_PhieuXuat_RaCong: number | string;
}

/** A pass that lets goods leave a branch through its gate. */
export interface PhieuRaCongItem {
  id_PhieuXuat_RaCong: number;
  so_PhieuXuatChiTiet: string;
  nhom: string;
  tenChiNhanh: string;
  ngayLap: string;
  soLuong_Xuat: number;
  /** The state's name. */
  trangThai: string;
  /** The state itself, as a number or its digits. */
  id_TrangThai: number | string;
  tenNguoiLap: string;
  nguoiDuyet1?: string | null;
  nguoiDuyet2?: string | null;
  nguoiDuyet3?: string | null;
  nguoiDuyet4?: string | null;
}

/** A pass going back with the state it is to take. */
export type PhieuRaCongDecision = Omit<PhieuRaCongItem, 'trangThai'> & { trangThai: number };

export interface PhieuRaCongLineItem {
  maHang: string;
  khachHang: string;
  soLuong: number;
  ngay: string;
}

export interface PhieuRaCongFilter {
  maCN: string;
  trangThai: number;
  search: string;
}

export const PhieuRaCong_TrangThai = [
  { id: -1, name: 'Tất cả' },
  { id: 0, name: 'Đang lập' },
  { id: 1, name: 'Trình duyệt' },
  { id: 2, name: 'KTT CN duyệt' },
  { id: 3, name: 'GĐ CN duyệt' },
  { id: 4, name: 'LĐ Công ty duyệt' },
  { id: 5, name: 'Người lập hủy duyệt' },
  { id: 6, name: 'KTT CN hủy duyệt' },
  { id: 7, name: 'GĐ CN hủy duyệt' },
  { id: 8, name: 'LĐ Công ty hủy duyệt' },
];
