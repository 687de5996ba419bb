import { checkMonth } from '@/components/criteria/months';
import { type Member, member, storedPhoto } from '@/components/criteria/records';
import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

import { causeSolution, message } from '../types';

/** 2 as the reports ask for them, 3 as they are made; the back end takes both. */
export type CheckKind = 2 | 3;

export type MonthRow = typeof checkMonth;
export const monthRows = { results: [checkMonth] };

const checkRow = {
  id_KiemTra: 0,
  ngayKiemTra: '',
  donViID: 0,
  tenDonVi: '',
  phongBanId: 0,
  tenPhongBan: '',
  maHang: '',
  id_MocGio: 0,
  mocGio: '',
  updatedUser: '',
  /** Percent of the criteria that passed. */
  ketQua: maybe(0),
};
export type QALeaderCheckRow = typeof checkRow;
export const checkRows = { results: [checkRow] };

/** Filter of the list of checks: a branch and month, or a team and hour if `from` is "report". */
export interface ListedChecks {
  idLoaiKiem?: CheckKind;
  from?: 'report';
  tenDonVi?: string;
  /** "MM/YYYY" */
  thangKiemTra?: string;
  donViID?: number;
  /** "YYYY-MM-DD" */
  date?: string;
  phongBanID?: number;
  idMocGio?: number;
}

/** A new check if `id_KiemTra` is missing. Push messages contain only some of the fields. */
export interface OpenedCheck {
  id_KiemTra?: number;
  isAdd?: boolean;
  idLoaiKiem?: CheckKind;
  tenChiNhanh?: string;
  tenPhongBan?: string;
  /** The team, as a new check names it. */
  toMay?: string;
  ngayKiemTra?: string;
  maHang?: string;
  id_MaHang?: number;
  donViID?: number;
  donViID_Cha?: number;
  phongBanId?: number;
  id_MocGio?: number;
  isVPCT?: boolean;
}

const mark = { id_MocGio: 0, ten_MocGio: '', isSelected: false, message };
/** An hour of the day at which lines are checked; the current one is selected. */
export type HourMark = typeof mark;
export const hourMarks = { results: [mark] };

/** Missing where the end of the line wasn't inspected in that hour. */
export const endLine = { results: { sl_Endline: maybe(0) } };

/** The teams that sew an item. */
export const sewnBy = { phongban: [{ phongBanID_NSTL: 0 }] };

const criterion = {
  id_Detail: 0,
  id_TieuChi: 0,
  id_KiemTra: 0,
  tenTieuChi: '',
  id_NhomTieuChi: 0,
  nhomTieuChi: '',
  /** 1 passed, 0 failed; -1 or none where nobody has judged it. */
  ketQua: maybe(0),
  ghiChu: '',
  noiDungKhacPhuc: '',
  nguyenNhan: '',
  giaiPhap: '',
  dataGiaiPhap: [causeSolution],
  maLoi: 0,
};

/** What the end of the line found in the hour: the sample that the check is held against. */
const sample = {
  sl_Endline: maybe(0),
  mocGio: '',
  id_MocGio: 0,
  loi_cho_phep: 0,
  so_SanPhamMau: 0,
  so_sanPhamLoi_ThucTe: maybe(0),
  maKhachHang: '',
};

export const checkResults = {
  results: [criterion],
  files: [{ ...storedPhoto, id_Detail: 0 }],
  nhanSuToMay: [member],
  selectedNhanSuLoi: [{ ...member, id_TieuChi: 0 }],
  dataEndLine_AQL: sample,
};
export type CheckResults = typeof checkResults;

/** The criteria for an item, before there is a check; and a team's people alone. */
export const criteriaOfItem = { results: [criterion], nhanSuToMay: [member] };
export const teamMembers = { results: [member] };

export const savedCheck = { results: { id_KiemTraNew: 0 } };

/** A criterion as it is filled in. */
export type QALeaderCriterionRow = typeof criterion & {
  /** Photos of the fault. */
  files: Photo[];
  /** Photos of its repair. */
  files_KhacPhuc: Photo[];
  /** Worker who made the error. */
  nhanVienSelected: Member | undefined;
};

/** What is filled in for the check as a whole: the defective pieces that were found, as typed. */
export interface CheckHead {
  so_sanPhamLoi_ThucTe: string;
}

export interface NewCriterion {
  tenTieuChi: string;
  id_NhomTieuChi: number;
  tenNhomTieuChi: string;
  /** Item that the criterion is added for. */
  maHang: string;
}
