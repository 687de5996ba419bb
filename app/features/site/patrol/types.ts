import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/site/patrol/';

/** A visit of a check point, planned for a moment. */
export const point = {
  id_Diem: 0,
  tenDiem: '',
  mocTG: '',
  ghiChu: '',
  /** Name of the guard. */
  hoTen: '',
  /** Time of the visit; missing until it is made, as is `id_DuLieu`. */
  thucHien: maybe(''),
  id_DuLieu: maybe(0),
};
export type PatrolPointItem = typeof point;

/** By patrol day, "YYYY-MM-DD". */
export type PatrolCalendarRecord = Record<string, PatrolPointItem[]>;

/** Photo of a visit; `hinhAnh` is the picture itself as base64, not a URL. */
export const visitPhoto = { hinhAnh: '', tenHinhAnh: '', thoiGian: '' };

export interface PatrolQuery {
  date: string;
  maNS_ID: string;
  khuVuc_ID: number;
}

export interface PatrolVisit extends PatrolQuery {
  id_Diem: number;
  thoiGian: string;
  loai: 0;
}

export const problem = {
  id: 0,
  tieuDe: '',
  tenVanDe: '',
  noiDung: '',
  hoTen: '',
  thoiGian: '',
  trangThai: 0,
};
export type PatrolProblemItem = typeof problem;

export const OPEN = 1;
export const CLOSED = 2;

/** Entries about a problem; the first is the report with its photos. */
export const problemEntry = { hoTen: '', thoiGian: '', ghiChu: '', hinhAnh: [''] };

export const problemType = { id: 0, tenVanDe: '' };

export interface ProblemQuery {
  id_KhuVuc: number;
  trangThai: number;
  search: string;
  thoiGian: string;
}

export const area = { id: 0, tenKhuVuc: '' };
export type Area = typeof area;

/** Numbers of made and planned visits to a check point on one day. */
export const followCell = { id_Diem: 0, tenDiem: '', ngay: '', thucHien: 0, keHoach: 0 };
export type FollowCell = typeof followCell;

export const plannedVisit = { ...point, id_MaNS: 0 };
export type PlannedVisit = typeof plannedVisit;

export interface FollowQuery {
  id_Diem: number;
  id_KhuVuc: number;
  ngay: string;
}
