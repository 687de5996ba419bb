import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/qa_leader/';

/** A solution, under the cause it is for. A cause with several solutions comes several times. */
export const causeSolution = { id_NguyenNhan: 0, nguyenNhan: '', id_GiaiPhap: 0, giaiPhap: '' };
export type CauseSolution = typeof causeSolution;

export interface NotifiedQuery {
  /** The ids of the chosen solutions, joined by ",". */
  id_GiaiPhap: string;
  donViID?: number;
  phongBanId?: number;
  maHang?: number;
}

/** Why an entry can't be chosen at the moment; "OK" or missing if it can. */
export const message = maybe('');

/** Department that is notified of a solution it has to carry out. `message` says why it can't be reached. */
export const notifiedDepartment = { name: '', message };
export type NotifiedDepartment = typeof notifiedDepartment;

const team = { phongBanID: 0, tenBoPhan: '', donViID_Cha: 0, message };
export type SewingTeam = typeof team;

const unit = {
  /** ID of the branch's quality office. */
  donViID: 0,
  /** ID of the branch itself, which its items and teams refer to. */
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

export const unitsAndItems = {
  donvi: [unit],
  /** The items have one of these names, depending on the back end. */
  maHang_QALeader: maybe([item]),
  maHang_AIDashboard: maybe([item]),
};
