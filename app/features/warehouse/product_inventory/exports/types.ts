/** What has to be shipped of a PO by some day. */
export interface ListXuatItem {
  id_ListXuat: number;
  maListXuat: string;
  maHang: string;
  po: string;
  tenKhachHang: string;
  ngayGiaoHang?: string | null;
  ngayGiaoThucTe?: string | null;
  soLuongList: number;
  /** So far. */
  soLuongXuat: number;
  tenTrangThai: string;
  tinhTrang: string;
  tenDayDuLap: string;
  /** Hanging goods are counted by piece, the others by carton. */
  hangTreo: boolean;
}

interface OfPO {
  po_No: string;
  maHang: string;
}

export interface ListXuatMauCoItem extends OfPO {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong_KeHoach: number;
  soLuong_DaNhap: number;
  soLuong_ChenhLech: number;
  soLuong_ConLai: number;
}

export interface ListXuatCartonItem extends OfPO {
  mauCo: string | null;
  soLuong_Carton_KeHoach: number;
  soLuong_SanPham_KeHoach: number;
  soLuong_Carton_DaNhap: number;
  soLuong_SanPham_DaNhap: number;
  carton_ConLai: number;
  sanPham_ConLai: number;
}

/** A colour and size on a location. */
export interface MauCoXuatItem {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  ma_ViTriKho: string;
  soLuong_DaNhap: number;
  soLuong_DaXuat: number;
  soLuong_ConLai: number;
  /** How much of it is shipped: 0 until it is entered. */
  soLuong_Xuat: number;
}

/** One kind of carton on a location. */
export interface CartonXuatItem {
  id_Carton: number;
  mauCo: string | null;
  ma_ViTriKho: string;
  soLuong_Carton_DaNhap: number;
  soLuong_SanPham_DaNhap: number;
  soLuong_Carton_ConLai: number;
  /** How many are shipped: 0 until it is entered. */
  soLuong_Xuat: number;
}

export interface PackingListFilter {
  maCN: string;
  search: string;
  /** "YYYY-MM-DD". */
  ngay: string;
}

export interface PackingListId {
  id: number;
  maCN: string;
}

export interface ExportFilter {
  maCN: string;
  id_ListXuat: number;
}

export interface ExportData {
  listMauCoXuat: MauCoXuatItem[];
  listCartonXuat: CartonXuatItem[];
}

export interface ExportRequest extends ExportFilter {
  listMauCo: readonly MauCoXuatItem[];
  listCarton: readonly CartonXuatItem[];
}
