import { maybe } from '@/services/response/responseAs';
import type { ChosenId } from '@/utils/chosenId';

/** Packing list: the goods of a PO that have to be shipped by some day. */
export const packingList = {
  id_ListXuat: 0,
  maListXuat: '',
  maHang: '',
  po: '',
  tenKhachHang: '',
  ngayGiaoHang: maybe(''),
  ngayGiaoThucTe: maybe(''),
  soLuongList: 0,
  /** Quantity shipped so far. */
  soLuongXuat: 0,
  tenTrangThai: '',
  tinhTrang: '',
  tenDayDuLap: '',
  /** Hanging goods are counted by piece, the others by carton. */
  hangTreo: false,
};
export type ListXuatItem = typeof packingList;

const ofPO = { po_No: '', maHang: '' };

export const packedPieces = {
  ...ofPO,
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  soLuong_KeHoach: 0,
  soLuong_DaNhap: 0,
  soLuong_ChenhLech: 0,
  soLuong_ConLai: 0,
};
export type ListXuatMauCoItem = typeof packedPieces;

export const packedCartons = {
  ...ofPO,
  mauCo: '',
  soLuong_Carton_KeHoach: 0,
  soLuong_SanPham_KeHoach: 0,
  soLuong_Carton_DaNhap: 0,
  soLuong_SanPham_DaNhap: 0,
  carton_ConLai: 0,
  sanPham_ConLai: 0,
};
export type ListXuatCartonItem = typeof packedCartons;

/** A colour and size on a location. */
export const piecesInStock = {
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  ma_ViTriKho: '',
  soLuong_DaNhap: 0,
  soLuong_DaXuat: 0,
  soLuong_ConLai: 0,
  /** Quantity to ship; 0 until it is entered. */
  soLuong_Xuat: 0,
};
export type MauCoXuatItem = typeof piecesInStock;

/** One kind of carton on a location. */
export const cartonsInStock = {
  id_Carton: 0,
  mauCo: maybe(''),
  ma_ViTriKho: '',
  soLuong_Carton_DaNhap: 0,
  soLuong_SanPham_DaNhap: 0,
  soLuong_Carton_ConLai: 0,
  /** Number of cartons to ship; 0 until it is entered. */
  soLuong_Xuat: 0,
};
export type CartonXuatItem = typeof cartonsInStock;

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

export interface ExportRequest extends ExportFilter {
  maCN: ChosenId<string>;
  listMauCo: readonly MauCoXuatItem[];
  listCarton: readonly CartonXuatItem[];
}
