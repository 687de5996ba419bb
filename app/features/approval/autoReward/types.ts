export type RunId = Record<'id_Kttd', number | string>;

/** A reward run: what the back end proposes to pay for the results of a period. */
export interface KhenThuongTuDongItem {
  id_Kttd: number;
  tenKhenThuong: string;
  ngayTao: string;
  trangThai: number;
  soLuong_CaNhan: number;
  soLuong_CaNhan_DaDuyet: number;
  soLuong_PhongBan: number;
  soLuong_PhongBan_DaDuyet: number;
  soLuong_DonVi: number;
  soLuong_DonVi_DaDuyet: number;
}

/** What the reward rests on; entries added by hand have none of it. */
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
  /** In dong; digits where it was corrected. */
  soTien?: number | string | null;
  /** Ticked for approval. */
  duyet?: boolean;
}

export interface KhenThuongCaNhanItem extends Entry {
  id_KTTD_CaNhan: number;
  hoTen: string;
  tenPhongBan: string;
}
export interface KhenThuongPhongBanItem extends Entry {
  id_KTTD_PhongBan: number;
  tenPhongBan: string;
}
export interface KhenThuongDonViItem extends Entry {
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

/** Whom the back end offers to add to a run. */
export interface DonViChoice {
  donViID: number;
  tenDonVi: string;
}
export interface PhongBanChoice extends DonViChoice {
  phongBanID: number;
  tenPhongBan: string;
}
export interface CaNhanChoice extends PhongBanChoice {
  maNS: string;
  hoTen: string;
}

/** Runs of a kind of period, and of one such period; all without it. */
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
