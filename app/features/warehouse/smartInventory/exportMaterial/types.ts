import type { RollToIssue } from '../documents/types';
import { type IssuedRoll, material } from '../types';

export interface LenhCapId {
  id_LenhCapNguyenLieu: number;
}

export const LenhCap_TrangThai = [
  { id: 4, name: 'Chờ xuất kho' },
  { id: 5, name: 'Đã xuất kho' },
];

/** Order that requests fabric from the warehouse, as returned with the list. */
export const issueOrder = {
  id_LenhCapNguyenLieu: 0,
  so_LenhCap: '',
  maHang: '',
  soLuong_Xuat: 0,
  soLuong_YeuCau: 0,
  ngay_Cap: '',
};
export type LenhCapItem = typeof issueOrder;

export const issueOrderDetail = {
  ...issueOrder,
  tenKhachHang: '',
  tenDangNhap_YeuCau: '',
  /** Warehouse whose rolls are suggested. */
  id_KhoXuat: 0,
};
export type LenhCapDetail = typeof issueOrderDetail;

/** Material that an order requests. */
export const orderLine = {
  ...material,
  id_NPL: 0,
  tenCo_VatTu: '',
  soLuong_YeuCauCap: 0,
  soLuong_XuatTheoCuon: 0,
};
type LenhCapLine = typeof orderLine;

export interface LenhCapFilter {
  status: number;
  search: string;
  id_Kho: number;
}

export type SuggestionParams = LenhCapId & LenhCapLine & { id_Kho: number };

export interface AddedRolls extends LenhCapId {
  listTheKhoCuon: (RollToIssue & Partial<LenhCapId>)[];
}

export type RollOnOrder = IssuedRoll & LenhCapId;
