import { checkMonth } from '@/components/criteria/months';
import { checkPhoto, type Member, member } from '@/components/criteria/records';
import { maybe } from '@/store/told';
import type { Photo } from '@/utils/photos';

/** Whether a branch uses what makes sewing easier, or how a team does the operations of an item. */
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
/** What a team sews. */
export const itemsOfTeam = { dsMaHang: [item] };

const video = { tenCum: '', id_CongDoan: 0, tenCongDoan: '', duongDan_File: '' };
/** How an operation is done best. */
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
  /** The operation; of an improvement, where in the garment's making it is used. */
  tenTieuChi: '',
  /** The device that makes it easier. */
  tenTieuChiPhu: '',
  nhomTieuChi: '',
  /** 1 passed, 0 failed. */
  ketQua: maybe(0),
  ghiChu: '',
  noiDungKhacPhuc: '',
  createdUser: '',
};
type Criterion = typeof criterion;

/** Something that was decided about a check. */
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

/** A criterion as it is filled in. */
export interface CheckCriterionRow extends Criterion {
  /** Of the fault. */
  files: Photo[];
  /** Of its repair. */
  files_KhacPhuc: Photo[];
  /** Who is at fault. */
  nhanVienSelected: Member | undefined;
}

/** What is checked. */
export interface CheckedTeam {
  idLoaiKiem: CheckKind;
  donViID: number;
  maDonVi?: string;
  /** 0 where it is the whole branch. */
  phongBanId: number;
  /** Empty where it is no item. */
  maHang: string;
  id_MaHang?: number;
  /** Today where it is missing. */
  ngayKiemTra?: string;
}

/** Without `id_KiemTra` it is a new check. */
export interface OpenedCheck extends CheckedTeam {
  id_KiemTra?: number;
  isAdd?: boolean;
  tenChiNhanh: string;
  tenPhongBan: string;
}

/** On a check's way through the approvals. */
export interface Step {
  BtnAction: BTN_TECH;
  trangThai_Id: number;
  tenTrangThai: string;
}
