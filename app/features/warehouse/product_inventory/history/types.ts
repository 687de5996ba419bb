export interface XuatKhoId {
  id_XuatKho: number;
}

/** Finished goods that left the warehouse together. */
export interface XuatKhoTPItem extends XuatKhoId {
  ngayXuat: string;
  maHang: string;
  po_No: string;
  ten_LoaiXuatKho: string;
  id_LoaiXuatKho: number;
  ma_ViTriKho: string;
  /** Missing for hanging goods. */
  soLuong_Carton?: number | null;
  soLuong_SanPham: number;
  /** The import it belongs to. */
  id_NhapKho?: number | null;
}

interface Exported {
  id: number;
  ma_ViTriKho: string;
  soLuong_Xuat: number;
  soLuong_KeHoach?: number | null;
}

export interface XuatKhoMauCoItem extends Exported {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
}

export interface XuatKhoCartonItem extends Exported {
  mauCo: string | null;
  id_ViTriKho: number;
}

export interface HistoryFilter {
  maCN: string;
  search: string;
}
