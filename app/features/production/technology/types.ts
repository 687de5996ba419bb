import { checkMonth } from '@/components/criteria/months';
import { checkPhoto, type Member, member } from '@/components/criteria/records';
import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

/** Kinds of checks: which devices a branch uses to make sewing easier, or how a team does its operations. */
export const IMPROVEMENTS = 1;
export const OPERATIONS = 2;
export type CheckKind = typeof IMPROVEMENTS | typeof OPERATIONS;

const month = { ...checkMonth, maChiNhanh_NSTL: '' };
/** The checks of a branch in a month. */
export type KTTTMainItem = typeof month;
export const months = { results: [month] };

export interface ListedChecks extends KTTTMainItem {
  idLoaiKiem: CheckKind;
}

const listedCheck = {
  id_KiemTra: 0,
  ngayKiemTra: '',
  donViID: 0,
  maDonVi: '',
  phongBanId: 0,
  tenPhongBan: '',
  maHang: '',
  id_MaHang: maybe(0),
  updatedUser: '',
  updatedAt: '',
  /** Percent of the criteria that passed. */
  ketQua: maybe(0),
};
export type ListedCheck = typeof listedCheck;
export const listedChecks = { results: [listedCheck] };

const item = { maHang: '', id_MaHang: 0 };
export type MaHangItem = typeof item;
/** Items that a team sews. */
export const itemsOfTeam = { dsMaHang: [item] };

const video = { tenCum: '', id_CongDoan: 0, tenCongDoan: '', duongDan_File: '' };
/** Video that shows the best way to do an operation. */
export type QuickVideoItem = typeof video;
export const videos = { results: [video] };

/** The videos of a cluster of operations. */
export interface QuickVideoGroup {
  tenCum: string;
  data: QuickVideoItem[];
}

/** What the signed-in user may do with a check, as the back end grants it. */
export type BTN_TECH = 'UPDATE' | 'DELETE' | 'FINISH' | 'DUYET_1' | 'HUY_DUYET_1' | 'DUYET_2' | 'HUY_DUYET_2';

const criterion = {
  id_TieuChi: 0,
  id_KiemTra: 0,
  /** Name of the operation, or the production step in which an improvement is used. */
  tenTieuChi: '',
  /** Device that makes the operation easier. */
  tenTieuChiPhu: '',
  nhomTieuChi: '',
  /** 1 passed, 0 failed. */
  ketQua: maybe(0),
  ghiChu: '',
  noiDungKhacPhuc: '',
  createdUser: '',
};
type Criterion = typeof criterion;

/** Decision about a check. */
const decided = { tenTrangThai: '', ghiChu: '', createdAt: '' };

export const checkResults = {
  results: [criterion],
  files: [checkPhoto],
  nhanSuToMay: [member],
  selectedNhanSuLoi: [{ ...member, id_TieuChi: 0 }],
  listBtn: [''],
  log: [decided],
};
export type CheckResults = typeof checkResults;

export const savedCheck = { results: { id_KiemTraNew: 0 } };

/** Criterion in the form. */
export interface CheckCriterionRow extends Criterion {
  /** Photos of the fault. */
  files: Photo[];
  /** Photos of its repair. */
  files_KhacPhuc: Photo[];
  /** Member of the team who is at fault. */
  nhanVienSelected: Member | undefined;
}

/** Subject of a check: a branch, or a team with an item that it sews. */
export interface CheckedTeam {
  idLoaiKiem: CheckKind;
  donViID: number;
  maDonVi?: string;
  /** 0 if the whole branch is checked. */
  phongBanId: number;
  /** Empty if the check isn't about an item. */
  maHang: string;
  id_MaHang?: number;
  /** Defaults to today. */
  ngayKiemTra?: string;
}

/** Without `id_KiemTra` it is a new check. */
export interface OpenedCheck extends CheckedTeam {
  id_KiemTra?: number;
  isAdd?: boolean;
  tenChiNhanh: string;
  tenPhongBan: string;
}

/** Step of a check's approval. */
export interface Step {
  BtnAction: BTN_TECH;
  trangThai_Id: number;
  tenTrangThai: string;
}
