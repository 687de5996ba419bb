import { maybe } from '@/services/response/responseAs';

/** A sewing team. The lower-case "b" in `tenPhongban` is the back end's spelling. */
export const team = {
  donViID: 0,
  tenDonVi: '',
  phongBanID: 0,
  tenPhongban: '',
  soLuongTong: 0,
  soLuongLoi: 0,
};
export type Team = typeof team;

/** What somebody sewed or inspected for a sewing team. */
export const person = {
  maNS: '',
  hoTen: '',
  donViID: 0,
  phongBanID: 0,
  tenPhongban: maybe(''),
  tongKiem: 0,
  soLoi: 0,
};
export type Person = typeof person;

export const employeeReport = {
  listPhongBan: [team],
  /** Sewing workers. */
  lstCN: [person],
  /** Inspectors. */
  listKCS: [person],
};
export type EmployeeReport = typeof employeeReport;

/** Who can work there. */
export const sewer = { maNS: '', maNS_ID: 0, hoTen: '' };
export type Sewer = typeof sewer;

/** Where a machine stands, and who works there. */
export const position = { soTT: 0, soTheTaiSan: '', maNS_ID: maybe(0), nhanSu: maybe({ hoTen: '' }) };
export type Position = typeof position;
