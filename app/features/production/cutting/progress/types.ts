import { maybe } from '@/services/response/responseAs';

/** Cutting plan of a day, with the number of plies that are cut. */
export const planItem = {
  idKeHoachCat: 0,
  idGhepCo: 0,
  /** The marker's id. */
  soDo: 0,
  tenSoDo: '',
  maChiNhanh: '',
  tenChiNhanh: '',
  maHang: '',
  maKhachHang: '',
  /** Table: `soBan` is used in queries, `banCat` is its name. */
  soBan: '',
  banCat: '',
  ngayCat: '',
  soLa_KH_Ngay: 0,
  daCat: 0,
  trangThai: '',
  tenChungLoaiVatTu: '',
  tenMau_SanPham: '',
};
export type CuttingProgressPlanItem = typeof planItem;

/** A roll cut for a plan, as its list shows it. */
export const cutRoll = {
  /** A roll without this ID can neither be corrected nor deleted. */
  iD_TienDoCat: maybe(0),
  cayVai: '',
  cayVai_AnhVai: '',
  cayVai_SoMet: 0,
  cayVai_SoYds: 0,
  soLa_ThucTe: 0,
  vatTu_DauTam: 0,
  vatTu_CayCon: 0,
  ten_NguoiThucHien: '',
  /** 3: approved. */
  trangThai: 0,
};
export type CutRollItem = typeof cutRoll;

export const tienDoCatItem = {
  ...cutRoll,
  cayVai_SoLot: '',
  cayVai_KhoVai: '',
  cayVai_ID_VatTu: 0,
  cayVai_PO_VatTu: '',
  tenNhaCungCap: '',
  chieuDai_SoDoMau: 0,
  chieuDai_DauBan: 0,
  thuTuBanCat: 0,
  vatTu_ThieuTrongCay_KhoBao: 0,
  vatTu_ThanDoi: 0,
  vatTu_ThieuKhac: 0,
  vatTu_Loi: 0,
  vatTu_LoiKhac: 0,
  dinhMuc_KT: 0,
  ghiChu: '',
};
export type TienDoCatItem = typeof tienDoCatItem;

/** Data that belong to the scanned label of a roll. */
export const rollScanResult = {
  soCayVai: '',
  lot_No: '',
  anhMau: '',
  khoVai: '',
  qty_SoM: 0,
  qty_Yds: 0,
  /** The item its fabric is meant for. */
  maHangScan: '',
  id_VatTu: 0,
  po_No: '',
  tenNhaCungCap: '',
};
export type RollScanResult = typeof rollScanResult;
