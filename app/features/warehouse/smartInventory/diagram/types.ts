import type { KhoItem, VatTu } from '../types';

/** A location on the diagram, with what lies there. */
export interface TrucQuanItem extends VatTu {
  id_ViTriKho: number;
  /** The row of shelving it stands in, and what it is called there. */
  day: string;
  ngan: string;
  tenKhachHang: string;
  soCuon: number;
  soLuong: number;
  /** How full it is. */
  phanTram: number;
  /** When its goods came in; empty where none lie. */
  ngay_NhapKho?: string | null;
}

export interface ViTriKhoId {
  id_ViTriKho: number;
}

export interface TheKhoCuonId {
  id_TheKhoCuon: number;
}

/** The chosen warehouse goes along whole. */
export type DiagramFilter = KhoItem & { search: string };
