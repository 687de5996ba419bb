import { maybe } from '@/store/told';

export const PREFIX = 'kho_pl/';

/** A warehouse of accessories; 0 while none is chosen. */
export const warehouse = { id_Kho: 0, ten_Kho: '', maChiNhanh: '' };
export type KhoPL = typeof warehouse;

/** What an accessory is, wherever it is asked for. */
export const named = { maHang: '', tenChungLoaiVatTu: '', tenMau_VatTu: '', tenCo_VatTu: '' };
export type NamedAccessory = typeof named;

/** The same where it is packed. */
export const accessory = { ...named, tenQuyCach: '', donViTinh: '' };
export type Accessory = typeof accessory;

/** A lot of one accessory with a label of its own; what is left of it is `soLuong` less `soLuong_Xuat`. */
export const attachmentItem = {
  id_ItemDetail: 0,
  id_NPL: 0,
  /** Missing until a label is stuck on it. */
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
  /** Missing until a label is stuck on it. */
  qrCode: maybe(''),
  /** Missing while nothing is in it. */
  maHang: maybe(''),
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  tenCo_VatTu: '',
  soLuong_PhuLieu: 0,
  /** Missing while it stands nowhere. */
  ma_ViTriKho: maybe(''),
};
export type CartonItem = typeof cartonItem;
