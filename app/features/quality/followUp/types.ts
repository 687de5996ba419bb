/** An error that was found on a line. */
export interface ErrorHistoryItem {
  idKiem: number;
  thoiGianTao: string;
  /** Missing until it is repaired. */
  thoiGianSua?: string | null;
  tenBoPhan: string;
  tenChiTiet?: string | null;
  tenLoi?: string | null;
  /** 2 is repaired. */
  trangThai: number;
}

/** A part of an item that a line sews. */
export interface ItemDetail {
  maHang: string;
  tenChiTiet: string;
}
