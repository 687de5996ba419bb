import { maybe } from '@/store/told';

import { bin, fabricRoll, type KhoItem, makersData, material } from '../types';

/** A location on the diagram, with what lies there. */
export const storedAt = {
  ...material,
  id_ViTriKho: 0,
  /** The row of shelving it stands in, and what it is called there. */
  day: '',
  ngan: '',
  tenKhachHang: '',
  soCuon: 0,
  soLuong: 0,
  /** How full it is. */
  phanTram: 0,
  /** When its goods came in; missing where none lie. */
  ngay_NhapKho: maybe(''),
};
export type TrucQuanItem = typeof storedAt;

/** The stock card of a roll. */
export const rollCard = {
  ...fabricRoll,
  ...makersData,
  ngay_NhapKho: maybe(''),
  soKien: maybe(''),
  qr_Code: maybe(''),
};
export type TheKhoCuonCard = typeof rollCard;

/** A location with the rolls on it. */
export const locationReply = { result: { ...bin, phanTram: maybe(0) }, listTheKhoCuon: [fabricRoll] };
export type LocationReply = typeof locationReply;

export interface ViTriKhoId {
  id_ViTriKho: number;
}

export interface TheKhoCuonId {
  id_TheKhoCuon: number;
}

/** The chosen warehouse goes along whole. */
export type DiagramFilter = KhoItem & { search: string };
