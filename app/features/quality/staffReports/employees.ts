/*
 * Works out the figures of the staff report: totals for each unit, and table rows for one unit,
 * grouped by team or as a plain list. Both kinds of rows measure `ofUnit` against the errors of
 * the whole unit, and take the team figures from the teams that have errors. Shares leave here as
 * finished text, and the report itself isn't changed.
 */
import { percentOf, sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';
import { sectionsBy } from '@/utils/sectionsBy';

import type { EmployeeReport, Person, Team } from './types';

export interface UnitErrors {
  donViID: number;
  tenDonVi: string;
  tongKiem: number;
  tongLoi: number;
}

const sum = (teams: readonly Team[], field: 'soLuongTong' | 'soLuongLoi') =>
  sumOf(teams, team => team[field]);

export const unitsOf = ({ listPhongBan }: Pick<EmployeeReport, 'listPhongBan'>): UnitErrors[] =>
  sectionsBy(listPhongBan, ({ donViID }) => donViID).map(({ data }) => ({
    donViID: data[0].donViID,
    tenDonVi: data[0].tenDonVi,
    tongKiem: sum(data, 'soLuongTong'),
    tongLoi: sum(data, 'soLuongLoi'),
  }));

/** Empty if the total is 0. */
const share = (part: number, total: number, decimals: number, unit = '') => {
  const percent = percentOf(part, total);
  return percent === undefined ? '' : `${toDecimals(percent, decimals)}${unit}`;
};

/**
 * The fallback catches the empty text for a unit without inspections. 8 errors in 230 give "3.5%".
 */
export const unitRate = ({ tongKiem, tongLoi }: UnitErrors) => share(tongLoi, tongKiem, 1, '%') || '0%';

/** A line of a unit's report: a sewing team, or one of its people. */
export interface StaffRow {
  /**
   * A team has its id, such as "11", and a person the team's id and `maNS`, such as "11 C", so the
   * two can't clash in one table.
   */
  key: string;
  /** Missing for a team. */
  maNS?: string;
  name: string;
  team: string;
  tongKiem: number;
  soLoi: number;
  /** Share of the team's errors; for a team, its error rate. */
  ofTeam: string;
  /** Share of the unit's errors. */
  ofUnit: string;
}

const byErrors = (people: readonly Person[]) => [...people].sort((a, b) => b.soLoi - a.soLoi);

/**
 * Teams are ranked by rate, not by count: 6 errors in 50 come before 10 in 200. The 0 keeps the
 * sort from calculating with undefined.
 */
const rateOf = ({ soLuongLoi, soLuongTong }: Team) => percentOf(soLuongLoi, soLuongTong) ?? 0;

/** The teams of a unit in which errors were found, the worst first. */
const teamsWithErrors = ({ listPhongBan }: EmployeeReport, donViID: number) =>
  listPhongBan
    .filter(team => team.donViID === donViID && team.soLuongLoi > 0)
    .sort((a, b) => rateOf(b) - rateOf(a));

/**
 * Adds up the figures of the teams, not of the people, so the base is the same for both kinds of
 * people.
 */
const errorsOf = ({ listPhongBan }: EmployeeReport, donViID: number) =>
  sum(
    listPhongBan.filter(team => team.donViID === donViID),
    'soLuongLoi',
  );

export type Kind = 'lstCN' | 'listKCS';

/**
 * Leaves out both shares, because the two lists format them differently.
 */
const personRow = ({ maNS, hoTen, phongBanID, tongKiem, soLoi }: Person, team: string) => ({
  key: `${phongBanID} ${maNS}`,
  maNS,
  name: hoTen,
  team,
  tongKiem,
  soLoi,
});

/** Each team with its people below it. */
export function groupedRows(report: EmployeeReport, donViID: number, kind: Kind): StaffRow[] {
  const all = errorsOf(report, donViID);
  // `ofTeam` has two bases: team 11 with 6 errors in 50 garments shows "12.0%", while its member
  // with 5 of those 6 errors shows "83.3".
  return teamsWithErrors(report, donViID).flatMap(({ phongBanID, tenPhongban, soLuongTong, soLuongLoi }) => [
    {
      key: String(phongBanID),
      name: tenPhongban.toUpperCase(),
      team: tenPhongban,
      tongKiem: soLuongTong,
      soLoi: soLuongLoi,
      ofTeam: share(soLuongLoi, soLuongTong, 1, '%'),
      ofUnit: share(soLuongLoi, all, 2, '%'),
    },
    ...byErrors(report[kind].filter(person => person.phongBanID === phongBanID)).map(person => ({
      ...personRow(person, tenPhongban),
      ofTeam: share(person.soLoi, soLuongLoi, 1),
      ofUnit: share(person.soLoi, all, 2),
    })),
  ]);
}

/** The people of a unit, whatever their team. */
export function listedRows(report: EmployeeReport, donViID: number, kind: Kind): StaffRow[] {
  const all = errorsOf(report, donViID);
  const teams = teamsWithErrors(report, donViID);
  return byErrors(report[kind].filter(person => person.donViID === donViID)).map(person => {
    // `teams` holds only teams with errors. For anyone else the name comes from the person's own
    // record, and the total of 0 leaves `ofTeam` empty.
    const own = teams.find(({ phongBanID }) => phongBanID === person.phongBanID);
    return {
      ...personRow(person, own?.tenPhongban ?? person.tenPhongban ?? ''),
      ofTeam: share(person.soLoi, own?.soLuongLoi ?? 0, 2, '%'),
      ofUnit: share(person.soLoi, all, 2, '%'),
    };
  });
}
