/** What there is of one PO in a branch. */
export interface ProductStockItem {
  maHang: string;
  po_no: string;
  soLuongThung: number;
  soLuong_SanPham: number;
  thoiGian_LuuKho: number;
  /** Where it lies: codes joined by ", ". */
  ma_ViTriKhoTP?: string | null;
}

export interface StockFilter {
  maCN: string;
  search: string;
}
