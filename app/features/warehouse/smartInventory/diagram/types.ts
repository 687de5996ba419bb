import { maybe } from '@/store/told';

import { type KhoItem, material } from '../types';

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

export interface ViTriKhoId {
  id_ViTriKho: number;
}

export interface TheKhoCuonId {
  id_TheKhoCuon: number;
}

/** The chosen warehouse goes along whole. */
export type DiagramFilter = KhoItem & { search: string };
