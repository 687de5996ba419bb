import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/smartInventory/';

/** Warehouse; `id_Kho` is 0 if none is chosen. Further fields of the response are sent back unchanged. */
export const warehouse = { id_Kho: 0, ten_Kho: '' };
export type KhoItem = typeof warehouse;

/** Location in a warehouse. */
export const bin = { id_ViTriKho: 0, ma_ViTriKho: '' };
export type ViTriKhoItem = typeof bin;

/** Data that describe a fabric. */
export const material = { maHang: '', tenChungLoaiVatTu: '', tenMau_VatTu: '' };
export type VatTu = typeof material;

/** A fabric roll in a list. It goes back whole, so what it lacks isn't made up. */
export const fabricRoll = {
  ...material,
  id_TheKhoCuon: 0,
  roll_No: '',
  lot_No: '',
  id_NPL: 0,
  soLuong_Ton: 0,
  ma_ViTriKho: maybe(''),
};
export type TheKhoCuonItem = typeof fabricRoll;

/** Data of a roll that come from its manufacturer. */
export const makersData = {
  tenCo_VatTu: maybe(''),
  tenQuyCach: maybe(''),
  ma_NPL: maybe(''),
  modelNo: maybe(''),
  ingredient: maybe(''),
  iman_Code: maybe(''),
  po_No: maybe(''),
  item_No: maybe(''),
  color_Code: maybe(''),
  width: maybe(''),
};

/** Roll on a bill or order, with its issued quantity. */
export const issuedRoll = {
  ...fabricRoll,
  soLuong_Xuat: 0,
  /** Whether the document requests the roll's material. */
  isKhop_NPL: false,
};
export type IssuedRoll = typeof issuedRoll;

/** Delivered roll of a packing list. */
export const deliveredRoll = {
  ...material,
  id_ItemDetail: 0,
  /** Missing until the roll has been inspected. */
  id_GiamDinhNPL: maybe(0),
  roll_No: '',
  lot_No: '',
  qty: 0,
  ma_ViTriKho: maybe(''),
  /** Missing until the roll has a label. */
  qr_Code: maybe(''),
};
export type PackingListItem = typeof deliveredRoll;

export const idOfRoll = ({ id_TheKhoCuon }: Pick<TheKhoCuonItem, 'id_TheKhoCuon'>) => id_TheKhoCuon;
