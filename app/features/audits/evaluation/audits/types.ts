import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

export const auditedUnit = { donViID: 0, tenTat: '' };
export type AuditedUnit = typeof auditedUnit;

/** With the percentages from which on an audit is of class A or B. */
export const criteriaSet = { boTieuChiID: 0, tenBoTieuChi: '', diemA: maybe(0), diemB: maybe(0) };
export type CriteriaSet = typeof criteriaSet;

/** An audit on the list: of one unit on one day. */
export const listedAudit = {
  idKiemTra: maybe(0),
  /** The same, where the back end calls it so. */
  id: maybe(0),
  id_KiemTra: maybe(0),
  donViID: 0,
  ngayKiemTra: '',
  xepLoai: '',
};
export type ListedAudit = Omit<typeof listedAudit, 'id' | 'id_KiemTra'>;

/** Without `idKiemTra` it is yet to be made. */
export interface OpenedAudit {
  idKiemTra?: number;
  donViID: number;
  /** Of the unit. */
  tenTat?: string;
  /** Of a new one the start of the day in milliseconds. */
  ngayKiemTra: string | number;
}

export const criterion = {
  tieuChiID: 0,
  tenTieuChi: '',
  diemChuan: maybe(0),
  diemCaoNhat: 0,
  diemThucHien: 0,
  khongDat: false,
  ghiChu: '',
  pheDuyet: false,
  /** DD/MM/YYYY. */
  hanKhacPhuc: '',
  bienPhapKhacPhuc: '',
};
export type Criterion = typeof criterion;

/** What it is called stands under a name of the back end's own: see `nameIn`. */
export const location = { id: 0 };
export type Location = typeof location;
const atFault = { maNS_ID: 0, phongBanID: 0 };
/** Somebody of the unit, as an audit names him. */
export type AtFault = typeof atFault;
export const employee = { ...atFault, maNS: '', hoTen: '' };
export type Employee = typeof employee;

/** What a photo shows: the fault, or that it is mended. */
export const FAULT = 1;
export const FIXED = 2;
const image = { idFile: 0, tieuChiID: 0, loaiFile: FAULT, tenFile: '' };

export const storedAudit = {
  boTieuChiID: 0,
  /** DD/MM/YYYY. */
  ngay: '',
  criteria: [criterion],
  /** Some back ends call the file's id so, some otherwise. */
  images: [{ ...image, idFile: maybe(0), id: maybe(0) }],
  /** Missing where nobody is named. */
  employees: maybe([{ ...atFault, tieuChiID: 0 }]),
  locations: [{ ...location, tieuChiID: 0 }],
};
/** Without `idKiemTra` it is yet to be made. */
export interface StoredAudit extends Omit<typeof storedAudit, 'images'> {
  idKiemTra?: number;
  images: (typeof image)[];
}

/** What a save tells of the audit itself. */
export interface SavedAudit {
  id: number | undefined;
  boTieuChiID: number;
  donViID: number;
  ngay: string;
  /** The points of a criterion that fails; it keeps them where this is missing. */
  failScore?: number;
}

export interface AuditPhoto extends Photo {
  loaiFile: number;
}

/** A criterion as it is filled in. */
export interface AuditRow extends Criterion {
  /** As it is typed; empty for none. */
  diemTru: string;
  locations: Location[];
  employees: AtFault[];
  savedImages: AuditPhoto[];
  localImages: AuditPhoto[];
}

/** An open error: a criterion that failed and isn't mended yet. */
export const openError = {
  id_KiemTra: 0,
  tieuChi_ID: 0,
  ngayKiemTra: '',
  tenTieuChi: '',
  canUpdate: false,
};
export type OpenError = typeof openError;

/** The audit and the criterion that failed there. Notifications name them too. */
export interface ErrorId {
  id_KiemTra: number | string;
  tieuChi_ID: number | string;
}

export const errorDetail = {
  ngayKiemTra: '',
  tenTieuChi: '',
  tenCapDo: '',
  nguoiChiuTrachNhiem: '',
  bienPhapKhacPhuc: '',
  hanKhacPhuc: '',
  /** Its photos as JSON: `filesOf` reads them. */
  files: '',
};
export type ErrorDetail = typeof errorDetail;
