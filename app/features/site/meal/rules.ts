import type { UserRecord } from '@/features/account/auth/types';
import dayjs, { type DateLike } from '@/utils/dates';
import { formatMoney } from '@/utils/formatMoney';
import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type {
  BepAnItem,
  Choice,
  DangKyAnItem,
  MealDayDetail,
  MealEmployeeItem,
  MealReportRow,
  ThucDonItem,
} from './types';

const firstOfEach = <T>(rows: readonly T[], keyOf: (row: T) => string | number) =>
  sectionsBy(rows, keyOf).map(({ data: [first] }) => first);

/** Each kitchen once: the list has a row for every unit that it cooks for. */
export const kitchensOf = (cooks: readonly BepAnItem[]) => firstOfEach(cooks, ({ donViID }) => donViID);

/** The kitchen that cooks for the user's unit; if there is none, a cook gets the kitchen they work in. */
export const ownKitchen = (
  cooks: readonly BepAnItem[],
  { maDonVi, donviID, isNhaBep }: UserRecord,
): number | undefined =>
  (
    cooks.find(({ maDonVi_May }) => maDonVi !== undefined && maDonVi_May === maDonVi) ??
    cooks.find(({ donViID }) => isNhaBep && donViID === donviID)
  )?.donViID;

export const isOver = ({ meal }: MealDayDetail, now: DateLike = undefined) =>
  dayjs(now).isAfter(meal.thoiGianChot);

export const choiceOf = (menu: Pick<ThucDonItem, 'thucDonID'> | undefined): Choice =>
  menu && menu.thucDonID > 0
    ? { dangKy: true, thucDonID: menu.thucDonID }
    : { dangKy: false, thucDonID: undefined };

export const isSameChoice = (a: Choice, b: Choice) =>
  a.dangKy === b.dangKy && (!a.dangKy || a.thucDonID === b.thucDonID);

/**
 * The user's choice, if any. Checks the history first, as `meal.dangKy` is false both for "no meal" and for no
 * choice yet.
 */
export const heldChoice = (
  { meal }: MealDayDetail,
  history: readonly DangKyAnItem[],
  ngay: string,
): Choice | undefined => history.find(entry => entry.ngay === ngay) ?? (meal.dangKy ? meal : undefined);

const USUAL_PRICE = 20_000;

/** Adds a choice to the month's history. If the response has no menu name, that of `menu` is used. */
export function withChoice(
  history: readonly DangKyAnItem[],
  ngay: string,
  menu: ThucDonItem | undefined,
  saved: DangKyAnItem,
): DangKyAnItem[] {
  const entry = {
    ngay,
    ...choiceOf(menu),
    tenThucDon: saved.tenThucDon ?? menu?.tenThucDon,
    donGiaThucDon: saved.donGiaThucDon ?? USUAL_PRICE,
  };
  return history.some(held => held.ngay === ngay)
    ? history.map(held => (held.ngay === ngay ? entry : held))
    : [...history, entry];
}

/**
 * Number of people who want a menu. Counts each unit once, as its total is repeated in the rows of its
 * departments.
 */
export const portionsOf = (report: readonly MealReportRow[], thucDonID: number) =>
  sumOf(
    firstOfEach(
      report.filter(row => row.thucDonID === thucDonID),
      ({ maDonVi }) => maDonVi,
    ),
    ({ soLuong_DV }) => soLuong_DV,
  );

/** A line of a table with a column for each menu. */
export interface MenuRow {
  name: string;
  /** Heading of a group of rows. */
  heading?: boolean;
  /** Set for a department that can be expanded. */
  phongBanID?: number;
  /** Set for a person. */
  maNS?: string;
  valueOf: (thucDonID: number) => number | string | undefined;
}

const byName = (a: MealReportRow, b: MealReportRow) =>
  a.tenPhongBan < b.tenPhongBan ? -1 : Number(a.tenPhongBan > b.tenPhongBan);

const personRow = ({ hoTen, maNS, thucDonID }: MealEmployeeItem): MenuRow => ({
  name: hoTen,
  maNS,
  valueOf: id => (thucDonID === id ? 'x' : undefined),
});

/** Rows for the units and their departments, and for the employees of the expanded department. */
export function statRows(
  report: readonly MealReportRow[],
  unfolded?: { phongBanID: number; employees: readonly MealEmployeeItem[] },
): MenuRow[] {
  const departments = firstOfEach(report, ({ phongBanID }) => phongBanID).sort(byName);
  return firstOfEach(report, ({ maDonVi }) => maDonVi).flatMap(({ maDonVi, tenDonVi }): MenuRow[] => [
    {
      name: tenDonVi,
      heading: true,
      valueOf: id => report.find(row => row.maDonVi === maDonVi && row.thucDonID === id)?.soLuong_DV,
    },
    ...departments
      .filter(department => department.maDonVi === maDonVi)
      .flatMap(({ phongBanID, tenPhongBan }): MenuRow[] => [
        {
          name: tenPhongBan,
          phongBanID,
          valueOf: id =>
            report.find(row => row.phongBanID === phongBanID && row.thucDonID === id)?.soLuong_PB,
        },
        ...(unfolded?.phongBanID === phongBanID ? unfolded.employees : []).map(personRow),
      ]),
  ]);
}

/**
 * Employees with their choice for a day's menus. They are returned with their latest choice, which is dropped
 * if it is for another day.
 */
export const choosingOf = (
  menus: readonly ThucDonItem[],
  employees: readonly MealEmployeeItem[],
): MealEmployeeItem[] =>
  employees.map(employee =>
    !employee.thucDonID || menus.some(({ thucDonID }) => thucDonID === employee.thucDonID)
      ? employee
      : { ...employee, thucDonID: undefined, thoiGian_DangKy: undefined },
  );

/** Filters employees by what they have chosen. */
export const employeeFilters = {
  all: () => true,
  notRegisted: ({ thoiGian_DangKy }: MealEmployeeItem) => !thoiGian_DangKy,
  doNotEat: ({ thoiGian_DangKy, thucDonID }: MealEmployeeItem) => Boolean(thoiGian_DangKy) && !thucDonID,
  eat: ({ thucDonID = 0 }: MealEmployeeItem) => thucDonID > 0,
};
export type EmployeeFilter = keyof typeof employeeFilters;

/** Departments, each with its people under it and how many of them want a menu. */
export const employeeRows = (employees: readonly MealEmployeeItem[]): MenuRow[] =>
  sectionsBy(employees, ({ tenPhongBan }) => tenPhongBan).flatMap(({ title, data }) => [
    {
      name: title,
      heading: true,
      valueOf: id => data.filter(({ thucDonID }) => thucDonID === id).length || undefined,
    },
    ...data.map(personRow),
  ]);

export const priceText = (price: number | undefined) => (price ? `${formatMoney(price)}₫` : '');
