import { maybe } from '@/services/response/responseAs';

export interface XuatKhoId {
  id_XuatKho: number;
}

/** Export: finished goods that left the warehouse together. */
export const exported = {
  id_XuatKho: 0,
  ngayXuat: '',
  maHang: '',
  po_No: '',
  ten_LoaiXuatKho: '',
  id_LoaiXuatKho: 0,
  ma_ViTriKho: '',
  /** Missing for hanging goods. */
  soLuong_Carton: maybe(0),
  soLuong_SanPham: 0,
  /** ID of the import that the goods belong to. */
  id_NhapKho: maybe(0),
};
export type XuatKhoTPItem = typeof exported;

const line = { id: 0, ma_ViTriKho: '', soLuong_Xuat: 0, soLuong_KeHoach: maybe(0) };

export const exportedPieces = { ...line, tenMau_SanPham: '', tenCo_SanPham: '' };
export type XuatKhoMauCoItem = typeof exportedPieces;

export const exportedCartons = { ...line, mauCo: '', id_ViTriKho: 0 };
export type XuatKhoCartonItem = typeof exportedCartons;

export interface HistoryFilter {
  maCN: string;
  search: string;
}
