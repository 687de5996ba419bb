import { maybe } from '@/services/response/responseAs';

/**
 * A person's approved and pending ideas, and the points from grades, from uses of the ideas, and left to
 * exchange.
 */
const totals = { daDuyet: 0, choDuyet: 0, diemCanBoCham: 0, diemDKSD: 0, diemConLai: 0 };
export type DiemCaNhanItem = typeof totals;
export const personTotals = { results: totals };

/** Points that somebody exchanges for a gift. */
const exchange = {
  id_YTuong_DoiQua: 0,
  nguoiDK: '',
  hoTen: '',
  tenPhongBan: '',
  tenDonVi: '',
  maDonVi: '',
  diem: 0,
  isDuyet: false,
  ngayDK: maybe(''),
};
export type DoiQuaItem = typeof exchange;
export const exchanges = { results: [exchange] };

const scored = { tieuDe: '', diem: 0, luotDK: 0, diemDK: 0 };
export type ScoredIdea = typeof scored;
export const scoredIdeas = { results: [scored] };

export interface ExchangeQuery {
  /** "user" for those of one person, "chi_nhanh" for the own branch, "all" for what a filter leaves. */
  type: string;
  /** Empty for everybody, every unit and any time. */
  maNS: string;
  maChiNhanh: string;
  dateFrom: string;
  dateTo: string;
}
