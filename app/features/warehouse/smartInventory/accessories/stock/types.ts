/** Stock of an accessory. */
export const stockRow = {
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau: '',
  tenCo: '',
  soLuong_DaNhap: 0,
  soLuong_ConLai: 0,
  /** Number of days in stock. */
  soNgay_LuuKho: 0,
};
export type StockReportRow = typeof stockRow;

/** Quantity in stock of one age group. */
export const stockTime = { id_StockTime: 0, ten_StockTime: '', soLuong: 0, maMau: '' };
export type StockTimeClass = typeof stockTime;

/** Stock on one location. */
export const shelf = { soLuong: 0, soLuong_Thung: 0 };
export type LocationStockRow = typeof shelf;
