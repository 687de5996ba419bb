import { maybe } from '@/services/response/responseAs';

import type { RollToIssue } from '../documents/types';
import { issuedRoll, type KhoItem, material } from '../types';
import type { ChosenKho } from '../WarehouseField';

export interface PhieuXuatKhoId {
  id_PhieuXuatKho: number;
}

/** Route params for a bill, with the warehouse that its list was filtered by; 0 for all. */
export interface PhieuXuatKhoParams extends PhieuXuatKhoId {
  id_Kho: number;
}

/** Bill that issues fabric from the warehouse. */
const supplyBill = {
  id_PhieuXuatKho: 0,
  so_PhieuXuatKho: '',
  ngay_XuatKho: '',
  maHang: '',
  /** Warehouse that receives the fabric, if it goes to one. */
  ten_KhoNhap: maybe(''),
  ten_LoaiXuatKho: '',
  tenKhachHang: '',
  tenDayDu_Lap: '',
};

export const listedBill = { ...supplyBill, tenChiNhanh: '' };
export type PhieuXuatKhoItem = typeof listedBill;

export const openedBill = { ...supplyBill, ten_KhoXuat: '', ghiChu: '' };

/** Material that a bill requests. */
export const billLine = {
  ...material,
  id_NPL: 0,
  /** Has to be sent with every roll that is issued for the line. */
  id_NPL_Nhap: 0,
  tenCo_VatTu: '',
  soLuong_LenhXuat: 0,
  soLuong_DaXuat: 0,
};
type PhieuXuatKhoLine = typeof billLine;

export const rollOnBill = { ...issuedRoll, id_PhieuXuatKho: 0 };
export type RollOnBill = typeof rollOnBill;

export type PhieuXuatKhoFilter = KhoItem & { search: string };

/** Route params for scanning rolls, for one material of a bill. */
export type ScanParams = PhieuXuatKhoId & { id_Kho: ChosenKho } & Pick<
    PhieuXuatKhoLine,
    'id_NPL' | 'id_NPL_Nhap'
  >;

export type SuggestionParams = PhieuXuatKhoParams & PhieuXuatKhoLine;

export interface AddedRolls extends PhieuXuatKhoId, Partial<Omit<ScanParams, keyof PhieuXuatKhoId>> {
  listTheKhoCuon: (RollToIssue & { id_NPL_Nhap: number })[];
}
