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
  /** Other names of `idKiemTra`, depending on the back end. */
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
  /** Short name of the unit. */
  tenTat?: string;
  /** For a new audit, the start of the day in milliseconds. */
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

/** The name is in a field that differs between back ends: see `nameIn`. */
export const location = { id: 0 };
export type Location = typeof location;
const atFault = { maNS_ID: 0, phongBanID: 0 };
/** Person at fault, as an audit contains them. */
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
  /** The file's ID has one of these names, depending on the back end. */
  images: [{ ...image, idFile: maybe(0), id: maybe(0) }],
  /** Missing if this kind of audit doesn't name people. */
  employees: maybe([{ ...atFault, tieuChiID: 0 }]),
  locations: [{ ...location, tieuChiID: 0 }],
};
/** Without `idKiemTra` it is yet to be made. */
export interface StoredAudit extends Omit<typeof storedAudit, 'images'> {
  idKiemTra?: number;
  images: (typeof image)[];
}

/** Fields of the audit itself in a save request. */
export interface SavedAudit {
  id: number | undefined;
  boTieuChiID: number;
  donViID: number;
  ngay: string;
  /** Points for failed criteria; if missing, they keep theirs. */
  failScore?: number;
}

export interface AuditPhoto extends Photo {
  loaiFile: number;
}

/** A criterion as it is filled in. */
export interface AuditRow extends Criterion {
  /** Deducted points as typed; empty for none. */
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
