import { maybe } from '@/store/sound';

export const PREFIX = 'app/features/qa_leader/';

/** A solution, under the cause it is for. A cause with several solutions comes several times. */
export interface CauseSolution {
  id_NguyenNhan: number;
  tenNguyenNhan: string;
  id_GiaiPhap: number;
  tenGiaiPhap: string;
}

export interface NotifiedQuery {
  /** The ids of the chosen solutions, joined by ",". */
  id_GiaiPhap: string;
  donViID?: number;
  phongBanId?: number;
  maHang?: number;
}

/** A department that hears of a solution it has to carry out. */
export interface NotifiedDepartment {
  phongBanID: number;
  name: string;
  /** Why it can't be reached; "OK" or nothing where it can. */
  message?: string | null;
}

/** What can be chosen may say why it can't be just now; "OK" or nothing where it can. */
export const message = maybe('');

const team = { phongBanID: 0, tenBoPhan: '', donViID_Cha: 0, message };
export type SewingTeam = typeof team;

const unit = {
  /** Of its quality office. */
  donViID: 0,
  /** Of the branch itself, under which its items and teams are found. */
  donViID_Cha: 0,
  maDonVi: '',
  tenDonVi: '',
  phongban: [team],
  message,
};
export type CheckedUnit = typeof unit;

const item = {
  maHang: '',
  id_MaHang: maybe(0),
  /** The branch that sews it. */
  donViID: 0,
  /** Ordered pieces. */
  soLuong: 0,
  /** 0 while it is being sewn. */
  trangThai_MaHang: 0,
  message,
};
export type CheckedItem = typeof item;

export const unitsAndItems = { donvi: [unit], maHang_QALeader: [item] };
