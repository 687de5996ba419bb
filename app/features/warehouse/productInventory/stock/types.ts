/** Stock of one PO in a branch. */
export const stockItem = {
  maHang: '',
  po_no: '',
  soLuongThung: 0,
  soLuong_SanPham: 0,
  thoiGian_LuuKho: 0,
  /** Codes of the locations, separated by ", ". */
  ma_ViTriKhoTP: '',
};
export type ProductStockItem = typeof stockItem;

export interface StockFilter {
  maCN: string;
  search: string;
}
