/** What lies in stock of one fabric, as it is packed. */
export interface StockItem {
  maHang: string;
  chungLoai: string;
  tenMau: string;
  soKien?: string | null;
  soCuon: number;
  /** In yards. */
  soLuong: number;
  /** In days. */
  tuoiTon: number;
}

/** How much has been in stock for how long. */
export interface StockTimeItem {
  thoiGian: string;
  soCuon: number;
  soLuong: number;
}

/** The locations in a row of shelving, and those of them where something lies. */
export interface ViTriSuDungItem {
  day: string;
  tongViTri: number;
  daSuDung: number;
}

export interface KhoId {
  id_Kho: number;
}
