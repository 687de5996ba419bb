/*
 * Checks the totals, order and formatted shares of the staff report on one small set of data,
 * including teams and units without errors.
 */
import { groupedRows, listedRows, unitRate, unitsOf } from './employees';
import type { Person, Team } from './types';

const team = (phongBanID: number, soLuongTong: number, soLuongLoi: number, donViID = 1): Team => ({
  donViID,
  tenDonVi: `Đơn vị ${donViID}`,
  phongBanID,
  tenPhongban: `Tổ ${phongBanID}`,
  soLuongTong,
  soLuongLoi,
});
const person = (maNS: string, phongBanID: number, soLoi: number, donViID = 1): Person => ({
  maNS,
  hoTen: maNS,
  donViID,
  phongBanID,
  tenPhongban: undefined,
  tongKiem: 50,
  soLoi,
});

/**
 * Unit 1 has 2 + 6 + 0 = 8 errors, the base of its unit shares. Team 12 has none, and unit 2 has
 * had no inspections.
 */
const report = {
  listPhongBan: [team(10, 100, 2), team(20, 0, 0, 2), team(11, 50, 6), team(12, 80, 0)],
  lstCN: [person('A', 10, 2), person('B', 11, 1), person('C', 11, 5), person('D', 12, 0)],
  listKCS: [person('K', 11, 6)],
};

test('units add up their teams; without inspections the rate is 0%', () => {
  const units = unitsOf(report);
  expect(units.map(unit => [unit.tenDonVi, unit.tongKiem, unit.tongLoi, unitRate(unit)])).toEqual([
    ['Đơn vị 1', 230, 8, '3.5%'],
    ['Đơn vị 2', 0, 0, '0%'],
  ]);
});

test('lists the worst team first and its people by their errors, with "%" only for teams', () => {
  // Team 11 leads with 6 of 50, ahead of team 10 with 2 of 100. C has 5 of the team's 6 errors and
  // of the unit's 8. Team 12 is left out, and D with it.
  const rows = groupedRows(report, 1, 'lstCN').map(({ name, ofTeam, ofUnit }) => [name, ofTeam, ofUnit]);
  expect(rows).toEqual([
    ['TỔ 11', '12.0%', '75.00%'],
    ['C', '83.3', '62.50'],
    ['B', '16.7', '12.50'],
    ['TỔ 10', '2.0%', '25.00%'],
    ['A', '100.0', '25.00'],
  ]);
  expect(groupedRows(report, 2, 'lstCN')).toEqual([]);
});

test('shows no share of the team’s errors in the plain list if the team has none', () => {
  // D still appears here, with 0 of the unit's 8 errors.
  const rows = listedRows(report, 1, 'lstCN').map(({ maNS, ofTeam, ofUnit }) => [maNS, ofTeam, ofUnit]);
  expect(rows).toEqual([
    ['C', '83.33%', '62.50%'],
    ['A', '100.00%', '25.00%'],
    ['B', '16.67%', '12.50%'],
    ['D', '', '0.00%'],
  ]);
  expect(listedRows(report, 1, 'listKCS')).toHaveLength(1);
});
