import { maybe } from '@/store/told';

import { accessory, type AttachmentItem, named } from '../types';

/** What was issued of one item, on whichever of the three kinds of bill. */
export const exportedItem = {
  id_XuatKhoPL: 0,
  soLuong_Xuat: 0,
  maHang: '',
  tenChungLoaiVatTu: '',
  tenMau: '',
  tenCo: '',
};
export type ExportedItem = typeof exportedItem;

/** An item in stock that could be issued. */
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
  /** How many days it has been in store. */
  thoiGian_LuuKho: 0,
  ma_ViTriKho: '',
};
export type SuggestedItem = typeof suggestedItem;

/** An item as its label gave it, with what is to be issued of it: 0, or a text as it was typed. */
export interface ItemToExport {
  item: AttachmentItem;
  soLuong_Xuat: number | string;
}

/** As the back end gets it: the whole item, with what is issued in place of what was before. */
export type SentItem = Omit<AttachmentItem, 'soLuong_Xuat'> & { soLuong_Xuat: number | string };

/** An order of accessories for a sewing line. */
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
  /** What it becomes, and for which item. */
  id_NPL_Nhap: 0,
  maHang_Nhap: '',
  /** What is to be transferred. */
  soLuong_Xuat: 0,
};
export type ConvertLine = typeof convertLine;

export const internalLine = {
  ...named,
  tenQuyCach: '',
  id_NPL: 0,
  /** What it is called in the warehouse it goes to, where that differs. */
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
