import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'kho_pl/';

/** Warehouse of accessories; `id_Kho` is 0 if none is chosen. */
export const warehouse = { id_Kho: 0, ten_Kho: '', maChiNhanh: '' };
export type KhoPL = typeof warehouse;

/** Data that identify an accessory. */
export const named = { maHang: '', tenChungLoaiVatTu: '', tenMau_VatTu: '', tenCo_VatTu: '' };
export type NamedAccessory = typeof named;

/** Accessory with the data that are needed to pack it. */
export const accessory = { ...named, tenQuyCach: '', donViTinh: '' };
export type Accessory = typeof accessory;

/** Item: a lot of one accessory, with its own label. What is left of it is `soLuong` minus `soLuong_Xuat`. */
export const attachmentItem = {
  id_ItemDetail: 0,
  id_NPL: 0,
  /** Missing until the item has a label. */
  qrcode: maybe(''),
  maHang: '',
  tenChungLoaiVatTu: '',
  tenQuyCach: '',
  tenMau: '',
  tenCo: '',
  donViTinh: '',
  soLuong: 0,
  soLuong_Xuat: 0,
};
export type AttachmentItem = typeof attachmentItem;

export const cartonItem = {
  id_Carton: 0,
  /** Missing until the carton has a label. */
  qrCode: maybe(''),
  /** Missing while the carton is empty. */
  maHang: maybe(''),
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
  soLuong_PhuLieu: 0,
  /** Missing while the carton isn't on a location. */
  ma_ViTriKho: maybe(''),
};
export type CartonItem = typeof cartonItem;

/** Whether a carton is new: empty, without a label, and not on a location yet. */
export const isBare = ({ qrCode, maHang, ma_ViTriKho }: CartonItem) => !qrCode && !maHang && !ma_ViTriKho;
