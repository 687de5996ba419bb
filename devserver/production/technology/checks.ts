/*
 * Defines a check with its results and fills the starting list: one check waiting for approval,
 * then older approved ones for the sewing teams and units. `ofTeam` and `ofBranch` supply the part
 * that depends on the kind of check, and the criteria catalogue supplies the result rows.
 * `percentOf` turns those rows into a score.
 */
import {
  type CheckKind,
  type CheckResults,
  IMPROVEMENTS,
  OPERATIONS,
} from '@/features/production/technology/types';

import { colleagues, type Person, sewingTeams, units } from '../../company';
import { day, pick, written } from '../../demo';
import { sewn } from '../../quality/catalogue';
import { records } from '../../records';
import { criteriaOf } from './catalogue';

/** A result as the app posts it. */
export interface Result {
  id_TieuChi: number;
  /**
   * Zero means failed, and a nonzero value counts as passed in `percentOf`.
   */
  ketQua: number;
  ghiChu: string;
  noiDungKhacPhuc: string;
  nhanVienSelected: { ID: number; maNS: string; hoTen: string };
}

export interface Check {
  id_KiemTra: number;
  idLoaiKiem: CheckKind;
  donViID: number;
  /** 0 if the check covers the whole branch. */
  phongBanId: number;
  maHang: string;
  id_MaHang: number;
  /** "DD/MM/YYYY" */
  ngayKiemTra: string;
  trangThai_Id: number;
  by: Person;
  updatedAt: string;
  results: Result[];
  files: CheckResults['files'];
  log: CheckResults['log'];
}

/**
 * Gives the rounded share of passed results, so 5 of 6 is 83. A check without results scores 0,
 * which avoids dividing by zero.
 */
export const percentOf = ({ results }: Check) =>
  results.length ? Math.round((100 * results.filter(({ ketQua }) => ketQua).length) / results.length) : 0;

/**
 * Stands for "no person chosen". The results route lists people with an ID above 0, so -1 keeps
 * this one out.
 */
const nobody = { ID: -1, maNS: '', hoTen: '' };
const technician = colleagues.find(({ tenPhongBan }) => tenPhongBan === 'Phòng Kỹ thuật')!;
/**
 * The person blamed for the failed result in `finished`. That result has index 4, which is
 * criterion 21 after the three of the first group, and the sample photo must carry the same id.
 */
const sewer = colleagues.find(({ phongBanID }) => phongBanID === 45)!;
/**
 * Needs an entry in `sewn` for the team; without one, reading `item` throws while the checks are
 * being made.
 */
const itemOf = (team: number) => sewn.find(({ phongBanID }) => phongBanID === team)!.item;

type Checked = Pick<Check, 'idLoaiKiem' | 'donViID' | 'phongBanId' | 'maHang' | 'id_MaHang'>;

const ofTeam = ({ donViID, phongBanID: phongBanId }: (typeof sewingTeams)[number]): Checked => {
  const { maHang, maHang_ID: id_MaHang } = itemOf(phongBanId);
  return { idLoaiKiem: OPERATIONS, donViID, phongBanId, maHang, id_MaHang };
};
const ofBranch = ({ donViID }: (typeof units)[number]): Checked => ({
  idLoaiKiem: IMPROVEMENTS,
  donViID,
  phongBanId: 0,
  maHang: '',
  id_MaHang: 0,
});

/** A check that waits for its first approval. */
const finished = (): Check => ({
  ...ofTeam(sewingTeams.find(({ phongBanID }) => phongBanID === 45)!),
  id_KiemTra: 1,
  ngayKiemTra: written(day(0)).slice(0, 10),
  trangThai_Id: 1,
  by: technician,
  updatedAt: day(0),
  results: criteriaOf[OPERATIONS].slice(0, 6).map(({ id_TieuChi }, index) => ({
    id_TieuChi,
    ketQua: Number(index !== 4),
    noiDungKhacPhuc: '',
    ghiChu: index === 4 ? 'Lệch mép 3 mm' : '',
    nhanVienSelected: index === 4 ? { ID: sewer.maNS_ID, maNS: sewer.maNS, hoTen: sewer.hoTen } : nobody,
  })),
  files: [
    {
      id: '1',
      id_TieuChi: 21,
      type_Action: 'ERROR',
      mime: 'image/png',
      fileUri: 'posts/So mép.png',
      fileName: '1@21@ERROR@So mép.png',
    },
  ],
  log: [
    {
      tenTrangThai: 'Hoàn thành kiểm tra thao tác',
      ghiChu: '',
      createdAt: day(0),
    },
  ],
});

export function inventedChecks() {
  const checks = records([finished()], 'id_KiemTra', 'TECH_404', 'Không tìm thấy lần kiểm tra này');
  // The first `failures` criteria fail and the rest pass. With 3 failures among the 8 operations
  // criteria, 5 of 8 gives 63%.
  const invent = (checked: Checked, daysAgo: number, failures: number) =>
    checks.all.push({
      ...checked,
      id_KiemTra: checks.newId(),
      ngayKiemTra: written(day(-daysAgo)).slice(0, 10),
      by: technician,
      // Status: finally approved.
      trangThai_Id: 5,
      updatedAt: day(-daysAgo, 7 + failures),
      files: [],
      log: [],
      results: criteriaOf[checked.idLoaiKiem].map(({ id_TieuChi }, index) => ({
        id_TieuChi,
        ketQua: Number(index >= failures),
        ghiChu: '',
        noiDungKhacPhuc: '',
        nhanVienSelected: nobody,
      })),
    });
  for (const [round, daysAgo] of [0, 33, 36, 64].entries()) {
    // Adding `round` shifts the choice of failure count, so a team does not simply repeat its
    // result from one round to the next.
    sewingTeams.forEach((team, index) => invent(ofTeam(team), daysAgo, pick([0, 1, 3, 2], index + round)));
    units.forEach((unit, index) => invent(ofBranch(unit), daysAgo, pick([1, 0, 2], index + round)));
  }
  return checks;
}
