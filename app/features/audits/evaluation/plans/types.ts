import { auditCap } from '../../auditPlans/types';

const folder = { idThuMuc: 0, tenThuMuc: '' };
export type Folder = typeof folder;

/** What can be chosen for a new plan: the other lists have names of the back end's own, see `choicesOf`. */
export const newPlanLists = { thuMuc_TaiLieu: [folder] };
export type NewPlanLists = typeof newPlanLists;

type Id = string | number;

/** Who is evaluated, for whom and by whom. */
export interface PlanAbout {
  donViID: Id;
  maKhachHang: Id;
  vendorID: Id | null;
  donViDG_ID: Id;
  chungChiID: Id;
  loaiDanhGia: Id;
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
  folders: [folder],
  files: [file],
  bangChung: [file],
};
export type DocumentFolders = typeof documentFolders;
