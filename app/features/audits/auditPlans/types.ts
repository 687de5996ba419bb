import { maybe } from '@/services/response/responseAs';
import type { Numeric } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';

/** "plan": what is to be audited; "evaluate": how it went. */
export type AuditMode = 'plan' | 'evaluate';

/** From which percentage on an audit is of class A, B or C. */
const standards = { diemA_BoTieuChi: 0, diemB_BoTieuChi: 0, diemC_BoTieuChi: 0 };
export type Standards = typeof standards;
/** Limits of the classes, and the maximum number of points. */
const scale = { ...standards, tongDiem_BoTieuChi: 0 };
export type Scale = typeof scale;

/** The audit of a branch, on the list of its month. */
export const auditPlan = {
  ...scale,
  idKeHoach: 0,
  /** ID of the result, once there is one. */
  idThucTe: maybe(0),
  /** Missing until its criteria are chosen. */
  idBoTieuChi: maybe(0),
  /** 0 new, 1 submitted, 3 approval taken back, 4 approved, 7 its result is approved too. */
  trangThaiKeHoach: 0,
  /** Status of the result, with the same numbers. */
  trangThaiThucTe: 0,
  tenDonVi: '',
  ngayBatDau: '',
  ngayKetThuc: '',
  soTieuChi: 0,
  tenChungChi: '',
  tongDiem: 0,
  xepLoai: '',
};
export type AuditPlan = typeof auditPlan;

/** A photo of a criterion that can have several: they come in a list of their own. */
export const auditImage = { idFile: 0, tieuChi_ID: 0, tenFile: '', fileUrl: '' };
export type AuditImage = typeof auditImage;

const criterion = {
  tieuChi_ID: 0,
  tenTieuChi: '',
  tenYeuCau: '',
  diemChuan: 0,
  /** Missing until it is scored. */
  diemThucHien: maybe(0),
  khongDat: false,
  /** 0 white, 1 yellow, 2 red. */
  capDoRuiRo: maybe(0),
  /** Its photo, where it has but one. */
  id_File: maybe(0),
  tenFile: maybe(''),
  /** DD/MM/YY. */
  hanKhacPhuc: '',
  ghiChu: '',
};

export const auditDetail = {
  detail: {
    ...standards,
    idKeHoach: 0,
    idThucTe: maybe(0),
    /** Points as saved with the result; if missing, the result is computed from the criteria. */
    tongDiem: maybe(0),
    tongDiem_BoTieuChi: maybe(0),
  },
  criterias: [criterion],
  images: [auditImage],
};
export type AuditDetail = typeof auditDetail;

/** Photos of a row: those the back end holds, and those that go up with the next save. */
export interface RowPhotos {
  savedImages: Photo[];
  localImages: Photo[];
}

/** A criterion as it is scored; its points can be a text while they are typed. */
export type ScoredCriterion = Omit<typeof criterion, 'diemThucHien'> & { diemThucHien: Numeric } & RowPhotos;

/** What can be chosen for a new plan. */
export const auditedUnit = { donViID: 0, tenDonVi: '' };
export const criteriaSet = { boTieuChiID: 0, tenBoTieuChi: '' };
export type CriteriaSet = typeof criteriaSet;
export const setCriterion = { tieuChiID: 0, tenTieuChi: '', tenYeuCau: '', diemChuan: 0 };
export type SetCriterion = typeof setCriterion;

/** An audit with criteria that failed. */
export const auditCap = {
  ...scale,
  idThucTe: 0,
  ngayBatDau: '',
  tenDonVi: '',
  tenBoTieuChi: '',
  soLoi: 0,
  daKhacPhuc: 0,
  tongDiem: 0,
  xepLoai: '',
};
export type AuditCap = typeof auditCap;

/** A failed criterion and how it was mended. */
export const auditFix = {
  tieuChi_ID: 0,
  tenTieuChi: '',
  cachKhacPhuc: '',
  idFile_KhacPhuc: maybe(0),
  tenFile_KhacPhuc: maybe(''),
  /** 1 where the branch, and then the company, says that it is mended. */
  tinhTrangChiNhanh: 0,
  tinhTrangCongTy: 0,
};
export type AuditFix = typeof auditFix;
export const auditFixes = { criteria: [auditFix], images: [auditImage] };
export type AuditFixes = typeof auditFixes;
export type FixedCriterion = AuditFix & RowPhotos;

/** The results of some months. */
export const auditRates = {
  ds_donvi: [{ donViID: 0, tenTat: '', tenDonVi: '' }],
  ds_diem: [{ donViID: 0, tyLe: 0, ngayDanhGia: '' }],
};
export type AuditRates = typeof auditRates;
