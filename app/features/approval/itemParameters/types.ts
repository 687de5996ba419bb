export interface ItemMarks {
  thayDoi_VatTu: boolean;
  thayDoi_GiaFOB: boolean;
  thayDoi_GiaCM: boolean;
  huy_PheDuyet2: boolean;
}

/** An item code and what has changed about it since it was approved. */
export interface ThongSoMaHangItem extends ItemMarks {
  maHang: string;
  maHang_Goc: string;
  byDate: string;
  ngayXuatHang: string;
  tenChiNhanh: string;
  tenKhachHang: string;
  tenKieuDangSanPham: string;
  tongSoLuong: number;
  /** Who made the record. */
  tenDayDu: string;
}

/** Items shipped from one day to another, both "YYYY-MM-DD". */
export interface ThongSoMaHangFilter {
  tuNgay: string;
  denNgay: string;
  search: string;
}
