import { maybe } from '@/services/response/responseAs';

import { accessory, type AttachmentItem, named } from '../types';

/** Issued item, on any of the three kinds of bills. */
export const exportedItem = {
  id_XuatKhoPL: 0,
  soLuong_Xuat: 0,
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau: '',
  tenCo: '',
};
export type ExportedItem = typeof exportedItem;

/** Item in stock that is suggested for issue. */
export const suggestedItem = {
  id_ItemDetail: 0,
  maHang: '',
  tenChungLoaiVatTu: '',
  tenQuyCach: '',
  tenMau: '',
  tenCo: '',
  maSo_Carton: '',
  soLuong: 0,
  ngay_NhapKho: '',
  /** Number of days in stock. */
  thoiGian_LuuKho: 0,
  ma_ViTriKho: '',
};
export type SuggestedItem = typeof suggestedItem;

/** Scanned item with the quantity to issue: 0 or, once the user has edited it, a text. */
export interface ItemToExport {
  item: AttachmentItem;
  soLuong_Xuat: number | string;
}

/** Item in the request: the whole record, with the quantity to issue in place of the one issued before. */
export type SentItem = Omit<AttachmentItem, 'soLuong_Xuat'> & { soLuong_Xuat: number | string };

/** Order of a sewing line for accessories. */
export const supplyOrder = {
  id_LenhCap: 0,
  so_LenhCap: '',
  maHang: '',
  tenKhachHang: maybe(''),
  ngay_Cap: '',
  soLuong_YeuCau: 0,
  soLuong_DaCap: 0,
};
export type SupplyOrder = typeof supplyOrder;

export const orderLine = { ...accessory, id_NPL: 0, soLuong_VatTu: 0, soLuong_Xuat: 0, ghiChu: '' };
export type OrderLine = typeof orderLine;

/** A bill on which accessories go to another item code or another warehouse. */
export const listedBill = {
  id_PhieuXuatKho: 0,
  so_PhieuXuatKho: '',
  maHang: maybe(''),
  tenKhachHang: maybe(''),
  ngay_XuatKho: '',
};
export type ListedBill = typeof listedBill;

export const exportBill = {
  ...listedBill,
  ten_LoaiXuatKho: maybe(''),
  ten_KhoXuat: maybe(''),
  ten_KhoNhap: maybe(''),
  ghiChu: maybe(''),
  tenDayDu_Lap: maybe(''),
};
export type ExportBill = typeof exportBill;

export const convertLine = {
  ...named,
  id_NPL: 0,
  /** Accessory that it becomes; `maHang_Nhap` is the item that this one is for. */
  id_NPL_Nhap: 0,
  maHang_Nhap: '',
  /** Quantity to transfer. */
  soLuong_Xuat: 0,
};
export type ConvertLine = typeof convertLine;

export const internalLine = {
  ...named,
  tenQuyCach: '',
  id_NPL: 0,
  /** ID of the accessory in the receiving warehouse, if it differs there. */
  id_NPL_Nhap: maybe(0),
  id_LenhXuatNPL: maybe(0),
  soLuong_LenhXuat: 0,
  soLuong_DaXuat: 0,
};
export type InternalLine = typeof internalLine;

export const exportRecord = {
  so_LenhCap: '',
  ten_LoaiXuatKho: '',
  soLuong_Xuat: 0,
  hoTen: '',
  ngay_Lap: '',
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
};
export type ExportRecord = typeof exportRecord;
