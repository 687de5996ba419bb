import { auditCap, auditedUnit } from '../../auditPlans/types';

/** What can be chosen for a new plan. */
export const createLists = {
  chiNhanh: [auditedUnit],
  khachHang: [{ maKhachHang: '', tenKhachHang: '' }],
  vendor: [{ vendorID: 0, tenVendor: '' }],
  donViDG: [{ donViDGID: 0, tenDonViDG: '' }],
  chungChi: [{ chungChiID: 0, tenChungChi: '' }],
  loaiDG: [{ id: 0, tenLoai: '' }],
  thuMuc_TaiLieu: [{ idThuMuc: 0, tenThuMuc: '' }],
};
export type Folder = (typeof createLists.thuMuc_TaiLieu)[number];

/** Who is evaluated, for whom and by whom. */
export interface PlanAbout {
  donViID: number;
  maKhachHang: string;
  vendorID: number | null;
  donViDG_ID: number;
  chungChiID: number;
  loaiDanhGia: number;
}

export interface NewPlan extends PlanAbout {
  boTieuChiID: number;
  tieuChi: number[];
  thuMuc: readonly number[];
}

export const evlCap = {
  ...auditCap,
  idDonViDG: 0,
  tenDonViDG: '',
  /** 0 by the company itself, 1 by a customer. */
  loaiDanhGia: 0,
};
export type EVLCapItem = typeof evlCap;

/** Several files of a folder that the evaluated branch supplies, and what else proves it. */
const file = { idFile: 0, idThuMuc: 0, tenFile: '', fileUrl: '' };
export type EVLDocumentFile = typeof file;
export const documentFolders = {
  folders: createLists.thuMuc_TaiLieu,
  files: [file],
  bangChung: [file],
};
export type DocumentFolders = typeof documentFolders;
