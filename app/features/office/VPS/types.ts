import type { Told } from '@/utils/common';

export const PREFIX = 'app/features/VPS/';

export interface VPSTokenReply {
  access_token?: string | null;
}

/** A kind or source of documents. */
export interface VPSCatalogItem {
  /** 0 stands for all. */
  ID: number;
  TenDanhMuc: string;
  TenVietTat?: string | null;
  ThuTu?: number | null;
}

/** A department as it is chosen. */
export interface VPSDepartment {
  /** 0 stands for all. */
  ID: number;
  TenBoPhan: string;
  TenVietTat?: string | null;
  ThuTu?: number | null;
}

export interface VPSDepartmentItem extends VPSDepartment {
  /** None at the top. */
  idCapCha?: number | null;
  children?: VPSDepartmentItem[];
}

export interface VPSFilterCatalogs {
  nguonVanBan: VPSCatalogItem[];
  loaiVanBan: VPSCatalogItem[];
  donViPhatHanh: VPSDepartmentItem[];
}

/** How many documents of each kind wait for the user. */
export type WaitingCounts = Partial<
  Record<'VanBanMau' | 'VanBanNoiBo' | 'VanBanDen' | 'VanBanDi', number | string | null>
>;

/** A document as lists show it. */
export interface VPSDocumentItem {
  ID: number;
  ID_Nguon: number;
  TenNguon?: string | null;
  TenVanBan?: string | null;
  LoaiVanBan?: string | null;
  BoPhanGui?: string | null;
  NhanVienGui?: string | null;
  ThoiGianGui?: string | null;
  /** The step it is at. */
  TacVu?: string | null;
}

export interface VPSSearch {
  /** These three are 0 for all. */
  idNguon: number;
  idBoPhan: number;
  idLoaiVanBan: number;
  noiDung: string;
  size: number;
  /** The screen that asks: the one of waiting documents has lists of its own. */
  status_route: string;
  /** Those waiting for the user, or those decided. */
  choDuyet?: boolean;
}

/** Which document: ids are counted by kind. */
export interface VPSDocumentKey {
  Id_VanBan: number | string;
  ID_Nguon: number | string;
}

export interface VPSApprover {
  NhanVienDuyet?: string | null;
  ChucVuDuyet?: string | null;
  /** Empty until the decision. */
  ThoiGianDuyet?: string | null;
  isDuyet?: boolean | null;
}

export interface VPSDocumentDetail extends VPSDocumentItem {
  SoVanBan?: string | null;
  NgayVanBan?: string | null;
  DoKhan?: string | null;
  HanXuLy?: string | null;
  TrichYeu?: string | null;
  /** What was said with the last decision. */
  GhiChu?: string | null;
  /** Where its text stands, seen from the digital office. */
  DuongDan?: string | null;
  DanhSachDuyet?: Told<VPSApprover>;
  DanhSachChuyenTiep?: Told<VPSApprover>;
}

export interface VPSAttachment {
  TenFile?: string | null;
  DuongDan: string;
}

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

export interface VPSActionReply {
  /** 1 when it was done. */
  result?: number | string | null;
  status?: string | null;
}

export interface VPSStaff {
  ID?: number | null;
  TenHienThi?: string | null;
  TenDangNhap?: string | null;
  ChucVu?: string | null;
  ThuTu?: number | string | null;
}

export interface VPSDetailReply {
  detail: VPSDocumentDetail;
  /** Missing where they could not be loaded; so are the files. */
  buttons?: VPSButtons | null;
  files?: Told<VPSAttachment>;
}
