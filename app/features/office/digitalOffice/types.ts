import { maybe } from '@/services/response/responseAs';

export const tokenReply = { access_token: '' };

/** A kind or source of documents; the id 0 stands for all. */
export const catalogItem = { ID: 0, TenDanhMuc: '', TenVietTat: '', ThuTu: 0 };
export type VPSCatalogItem = typeof catalogItem;

/** A department as it is chosen; the id 0 stands for all. */
const chosen = { ID: 0, TenBoPhan: '', TenVietTat: '', ThuTu: 0 };
export type VPSDepartment = typeof chosen;

/** `idCapCha` is the parent department; missing at the top level. */
export const department = { ...chosen, idCapCha: maybe(0) };
export type VPSDepartmentItem = VPSDepartment & { idCapCha?: number; children?: VPSDepartmentItem[] };

export interface VPSFilterCatalogs {
  nguonVanBan: VPSCatalogItem[];
  loaiVanBan: VPSCatalogItem[];
  donViPhatHanh: VPSDepartmentItem[];
}

/** How many documents of each kind wait for the user; without the templates none have been counted at all. */
export const waitingCounts = { VanBanMau: maybe(0), VanBanNoiBo: 0, VanBanDen: 0, VanBanDi: 0 };

/** What a document is, who has sent it, and when. */
const sentDocument = {
  TenNguon: '',
  TenVanBan: '',
  LoaiVanBan: '',
  BoPhanGui: '',
  NhanVienGui: maybe(''),
  ThoiGianGui: '',
};

/** A document as lists show it. */
export const documentItem = {
  ID: 0,
  ID_Nguon: 0,
  ...sentDocument,
  /** The step it is at. */
  TacVu: '',
};
export type VPSDocumentItem = typeof documentItem;

export interface VPSSearch {
  /** 0 stands for all in these three fields. */
  idNguon: number;
  idBoPhan: number;
  idLoaiVanBan: number;
  noiDung: string;
  size: number;
  /** The screen that asks: the one of waiting documents has lists of its own. */
  status_route: string;
  /** True for documents that wait for the user, false for decided ones. */
  choDuyet?: boolean;
}

/** Which document: ids are counted by kind. */
export interface VPSDocumentKey {
  Id_VanBan: number | string;
  ID_Nguon: number | string;
}

export const approver = {
  NhanVienDuyet: '',
  ChucVuDuyet: '',
  /** Missing until the decision. */
  ThoiGianDuyet: maybe(''),
  isDuyet: false,
};
export type VPSApprover = typeof approver;

export const documentDetail = {
  ...sentDocument,
  /** What was said with the last decision. */
  GhiChu: maybe(''),
  HanXuLy: maybe(''),
  /** Path of its text on the server of the digital office. */
  DuongDan: maybe(''),
};

/** What the digital office lets the user do with a document; all its fields go back with the action. */
export interface VPSButton {
  Active?: number | string | boolean | null;
  Lable?: string | null;
  Color?: string | null;
  Url?: string | null;
  [field: string]: unknown;
}

export type VPSButtons = Record<string, VPSButton | null>;

export interface VPSActionRecord {
  Url?: string | null;
  [field: string]: unknown;
}

/** The result is 1 when it was done. */
export const actionReply = { result: 0, status: '', error: '' };

export const staffMember = {
  ID: maybe(0),
  TenHienThi: '',
  TenDangNhap: '',
  ChucVu: '',
  ThuTu: 0,
};
export type VPSStaff = typeof staffMember;

export interface VPSDetailReply {
  detail: typeof documentDetail & { approvers: VPSApprover[] };
  /** Missing where they could not be loaded; so are the files. */
  buttons?: VPSButtons;
  /** Their addresses. */
  files?: string[];
}
