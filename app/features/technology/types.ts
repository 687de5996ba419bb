import { checkPhoto, type Member, member } from '@/components/criteria/records';
import { maybe } from '@/store/sound';
import type { Photo } from '@/utils/photos';

export const PREFIX = 'app/features/technology/';

/** What the signed-in user may do with a check, as the back end grants it. */
export type BTN_TECH = 'UPDATE' | 'DELETE' | 'FINISH' | 'DUYET_1' | 'HUY_DUYET_1' | 'DUYET_2' | 'HUY_DUYET_2';

const criterion = {
  id_TieuChi: 0,
  id_KiemTra: 0,
  tenTieuChi: '',
  nhomTieuChi: '',
  /** 1 passed, 0 failed. */
  ketQua: maybe(0),
  ghiChu: '',
  noiDungKhacPhuc: '',
  createdUser: '',
};
type Criterion = typeof criterion;

/** Something that was decided about a check. */
const decided = { tenTrangThai: '', ghiChu: '', createdUser: '', createdAt: '' };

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
  /** 1 improvements, 2 operations. */
  idLoaiKiem: number;
  donViID: number;
  maDonVi?: string;
  phongBanId: number;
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

export interface StatusChange extends Step {
  idKiemTra: number;
  ghiChu: string;
  /** Who made the check. */
  createdUser: string;
  maHang: string;
}
