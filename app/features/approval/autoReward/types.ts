import { maybe } from '@/services/response/responseAs';

export type RunId = Record<'id_Kttd', number | string>;

/** A reward run: what the back end proposes to pay for the results of a period. */
export const runItem = {
  id_Kttd: 0,
  tenKhenThuong: maybe(''),
  trangThai: 0,
  soLuong_CaNhan: 0,
  soLuong_CaNhan_DaDuyet: 0,
  soLuong_PhongBan: 0,
  soLuong_PhongBan_DaDuyet: 0,
  soLuong_DonVi: 0,
  soLuong_DonVi_DaDuyet: 0,
};
export type KhenThuongTuDongItem = typeof runItem;

/** Results that the reward is based on; missing in entries added by hand. */
interface Criteria {
  tieuChi?: string | null;
  keHoach?: number | null;
  thucHien?: number | null;
  namTruoc?: number | null;
  tyLeThucHien?: number | null;
  ngayHoanThanh?: string | null;
  soTienCanCuThuong?: number | null;
  isDatDieuKien?: boolean | null;
}

interface Entry extends Criteria {
  tenDonVi: string;
  ghiChu?: string | null;
  /** In đồng; a string if it was corrected. */
  soTien?: number | string | null;
  /** Ticked for approval. */
  duyet?: boolean;
}

interface KhenThuongCaNhanItem extends Entry {
  id_KTTD_CaNhan: number;
  hoTen: string;
  tenPhongBan: string;
}
interface KhenThuongPhongBanItem extends Entry {
  id_KTTD_PhongBan: number;
  tenPhongBan: string;
}
interface KhenThuongDonViItem extends Entry {
  id_KTTD_DonVi: number;
}

/** An entry of any kind: it has one of the three ids. */
export type RewardEntry = Entry &
  Partial<KhenThuongCaNhanItem & KhenThuongPhongBanItem & KhenThuongDonViItem>;

/** A run with its entries, as decisions and corrections send it. */
export interface OpenRun extends KhenThuongTuDongItem {
  listCaNhan: RewardEntry[];
  listPhongBan: RewardEntry[];
  listDonVi: RewardEntry[];
}

/** A unit, department or person that can be added to a run. */
export const choice = {
  donViID: maybe(0),
  phongBanID: maybe(0),
  maNS: maybe(''),
  hoTen: '',
  tenPhongBan: '',
  tenDonVi: '',
};
export type Choice = typeof choice;

/** `loai` is the kind of period, the other fields name one period; without them, all periods of that kind. */
export interface KhenThuongFilter {
  loai: number;
  /** "YYYY-MM-DD" */
  ngay?: string;
  thang?: number;
  quy?: number;
  banNien?: number;
  nam?: number;
}

/** One of the three ids names who is added. */
export interface NewEntry extends RunId {
  maNS?: string;
  phongBanID?: number;
  donViID?: number;
  ghiChu: string;
  soTien: string;
}
