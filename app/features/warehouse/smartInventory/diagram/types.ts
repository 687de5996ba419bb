import { maybe } from '@/services/response/responseAs';

import { bin, fabricRoll, type KhoItem, makersData, material } from '../types';

/** Location on the diagram, with the goods on it. */
export const storedAt = {
  ...material,
  id_ViTriKho: 0,
  /** Row of shelves that the location is in; `ngan` is its name in the row. */
  day: '',
  ngan: '',
  tenKhachHang: '',
  soCuon: 0,
  soLuong: 0,
  /** Fill level in percent. */
  phanTram: 0,
  /** Time at which the goods came in; missing if the location is empty. */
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

/** The query contains all fields of the chosen warehouse. */
export type DiagramFilter = KhoItem & { search: string };
