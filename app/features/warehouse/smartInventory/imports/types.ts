import { maybe } from '@/services/response/responseAs';

import { fabricRoll, material } from '../types';
import type { ChosenKho } from '../WarehouseField';

export interface PhieuNhapId {
  id_PhieuNhapKho: number;
  /** Warehouse that the list of notes was filtered by; 0 for all. */
  id_Kho: number;
}

/** Note that rolls can be taken in on. */
export type OpenNote = PhieuNhapId & { id_Kho: ChosenKho };

/** A note against which rolls come into the warehouse. */
export const importNote = {
  id_PhieuNhapKho: 0,
  so_PhieuNhapKho: '',
  ten_LoaiNhapKho: '',
  ngay_NhapKho: '',
  tenKhachHang: '',
  maHang: '',
  tenTrangThai: '',
};
export type PhieuNhapItem = typeof importNote;

const openedNote = { ...importNote, ten_KhoNhap: maybe('') };
export type PhieuNhapDetail = typeof openedNote;

/** Material that the note expects. */
const noteLine = { ...material, id_NPL: 0, soLuong_NhapKho: 0, soLuong_DaNhap: 0 };
export type PhieuNhapChiTietItem = typeof noteLine;

/** Roll that has come in on the note. */
const arrivedRoll = { ...fabricRoll, soLuong_Nhap: 0 };
export type ArrivedRoll = typeof arrivedRoll;

export interface PhieuNhapFilter {
  id_Kho: number;
  trangThai: number;
  search: string;
}

/** `id_NPL` 0 returns the rolls of all materials. */
export type PhieuNhapQuery = PhieuNhapId & { id_NPL: number };

export const noteReply = {
  result: openedNote,
  listPhieuNhap_ChiTiet: [noteLine],
  listPhieuNhap_TheKhoCuon: [arrivedRoll],
};
export type PhieuNhapReply = typeof noteReply;

export const statusTabs = [
  { id: 0, name: 'Chờ nhập kho' },
  { id: 5, name: 'Đã nhập kho' },
];
