import { maybe } from '@/store/told';

import type { RollToIssue } from '../documents/types';
import { issuedRoll, type KhoItem, material } from '../types';

export interface PhieuXuatKhoId {
  id_PhieuXuatKho: number;
}

/** The screens of a bill also know in which warehouse it was looked for. */
export interface PhieuXuatKhoParams extends PhieuXuatKhoId {
  id_Kho: number;
}

/** A bill that issues fabric from the store. */
const supplyBill = {
  id_PhieuXuatKho: 0,
  so_PhieuXuatKho: '',
  ngay_XuatKho: '',
  maHang: '',
  /** Where the fabric goes, if to another warehouse. */
  ten_KhoNhap: maybe(''),
  ten_LoaiXuatKho: '',
  tenKhachHang: '',
  tenDayDu_Lap: '',
};

export const listedBill = { ...supplyBill, tenChiNhanh: '' };
export type PhieuXuatKhoItem = typeof listedBill;

export const openedBill = { ...supplyBill, ten_KhoXuat: '', ghiChu: '' };

/** A material that a bill asks for. */
export const billLine = {
  ...material,
  id_NPL: 0,
  /** What every roll issued for the line carries along. */
  id_NPL_Nhap: 0,
  tenCo_VatTu: '',
  soLuong_LenhXuat: 0,
  soLuong_DaXuat: 0,
};
type PhieuXuatKhoLine = typeof billLine;

export const rollOnBill = { ...issuedRoll, id_PhieuXuatKho: 0 };
export type RollOnBill = typeof rollOnBill;

export type PhieuXuatKhoFilter = KhoItem & { search: string };

/** Where rolls are scanned: for one material of a bill. */
export type ScanParams = PhieuXuatKhoParams & Pick<PhieuXuatKhoLine, 'id_NPL' | 'id_NPL_Nhap'>;

export type SuggestionParams = PhieuXuatKhoParams & PhieuXuatKhoLine;

export interface AddedRolls extends PhieuXuatKhoId, Partial<Omit<ScanParams, keyof PhieuXuatKhoId>> {
  listTheKhoCuon: (RollToIssue & { id_NPL_Nhap: number })[];
}
