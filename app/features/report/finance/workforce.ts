/*
 * Turns the replies about the workforce into columns and totals: movements for a plain table,
 * attendance and hours for wide ones. The wide ones lay their rows out by unit and day, and the
 * rows of that grid serve as the units. Such a row is just one entry of its unit, so the columns
 * read only the unit's name and ID from it and look up the figures of a day in the grid.
 */
import type { Column } from '@/components/tables/DataTable';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors, inkOn } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';
import { sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import { byDay } from './byDay';
import type { Attendance, Movement, WorkHours } from './types';

/**
 * Missing figures count as 0 here, so one gap does not turn a sum into NaN.
 */
const sum = <Row>(rows: readonly Row[], of: (row: Row) => number | undefined) =>
  sumOf(rows, row => of(row) ?? 0);

/**
 * Keeps a reported 0 visible; only a missing figure becomes blank.
 */
const shown = (value: number | undefined) => value ?? '';

/**
 * Both the columns and the total row are made from this list, which keeps them in the same order.
 */
const counts: [title: string, of: (row: Movement) => number | undefined][] = [
  ['SỐ NGƯỜI VÀO', ({ tang }) => tang],
  ['CHẤM DỨT HĐ', ({ chamDutHD }) => chamDutHD],
  ['NGHỈ DÃN', ({ nghiGian }) => nghiGian],
];
export const movementColumns: Column<Movement>[] = [
  { title: 'TÊN ĐƠN VỊ', width: 37, text: ({ tenDonVi }) => tenDonVi },
  ...counts.map(([title, of]): Column<Movement> => ({
    title,
    width: 21,
    align: 'center',
    text: row => shown(of(row)),
  })),
];
/**
 * The values stand in the order of the columns, beginning with the label under the unit names.
 */
export const movementTotal = (rows: readonly Movement[]) => [
  'TỔNG',
  ...counts.map(([, of]) => sum(rows, of)),
];

/**
 * The number is compared with idloaiLaoDong. An entry of a kind not listed here gets no column and
 * is not in the totals either.
 */
const kinds: [title: string, kind: number][] = [
  ['NV', 1],
  ['PT', 2],
  ['CN', 3],
];

/** How many people of each kind came, unit by unit and day by day. */
export function attendanceTable(rows: readonly Attendance[]) {
  const grid = byDay(rows, ({ donViID }) => donViID);
  const columns: WideColumn<Attendance>[] = [
    { title: 'ĐƠN VỊ', width: 30, text: ({ tenDonVi }) => tenDonVi, total: 'TỔNG' },
    ...grid.days.flatMap(day => {
      // Undefined if the unit has no entry of that kind on the day, which the cell shows as blank.
      const countOf = ({ donViID }: Attendance, kind: number) =>
        grid.cellsAt(donViID, day).find(({ idloaiLaoDong }) => idloaiLaoDong === kind)?.soLuong;
      // Adds up the listed kinds: 4, a missing one and 20 give 24. The column needs no blank case,
      // as the sum is 0 when nothing came.
      const allOf = (unit: Attendance) => sum(kinds, ([, kind]) => countOf(unit, kind));
      const common = { width: 13, align: 'center', group: dayjs(day).format('DD/MM') } as const;
      return [
        ...kinds.map(([title, kind]): WideColumn<Attendance> => ({
          ...common,
          title,
          text: unit => shown(countOf(unit, kind)),
          total: sum(grid.rows, unit => countOf(unit, kind)),
        })),
        { ...common, title: 'TỔNG', bold: true, text: allOf, total: sum(grid.rows, allOf) },
      ];
    }),
  ];
  // Without units the columns go as well, so that no bare heads remain.
  return { units: grid.rows, columns: grid.rows.length ? columns : [] };
}

/** The hours that a unit is to work a day. */
const PLAN = 9;

/** Average of the units that have worked; empty if none has. */
function averageOf(values: readonly number[], decimals: number, unit = '') {
  // Divides by the number of values above 0, so idle units do not lower the average: 10, 0 and 8
  // give 18 / 2 = 9. The unit is appended only when there is a number.
  const worked = values.filter(value => value > 0).length;
  return worked ? toDecimals(sum(values, Number) / worked, decimals) + unit : '';
}

/** Every day of the month, of the running one until today, and whatever else the hours tell of. */
export function daysToShow(month: Day, told: readonly string[], today = dayjs()): string[] {
  // On the 3rd of the running month this is 3; for another month it is the number of its days.
  const last = month.isSame(today, 'month') ? today.date() : month.daysInMonth();
  // The year comes first in the written day, so sorting as text is sorting by time. The told days
  // must be written the same way, or the Set would keep a day twice. With own days up to the 3rd
  // and hours told for the 2nd and the 5th, the result is the 1st, 2nd, 3rd and 5th.
  const own = Array.from({ length: last }, (_, index) => month.date(index + 1).format('YYYY-MM-DD'));
  return [...new Set([...own, ...told])].sort();
}

/**
 * Exported so that the legend under the table shows the very colours of the cells.
 */
export const hourColors = { atPlan: AppColors.accent, above: AppColors.yellow, farAbove: AppColors.red };

function colorOf(hours: number, isSunday: boolean): string {
  // The limits are tested from the top down, and the order matters: 10.5 hours are far above,
  // exactly 10 are still above, 9 are at plan. Only hours below the plan depend on the weekday.
  if (hours > PLAN + 1) return hourColors.farAbove;
  if (hours > PLAN) return hourColors.above;
  if (hours === PLAN) return hourColors.atPlan;
  return isSunday ? AppColors.lightBlue1 : AppColors.white;
}

/** How long the units worked, against the plan and day by day. */
export function hoursTable(rows: readonly WorkHours[], month: Day, today = dayjs()) {
  const grid = byDay(rows, ({ donViID }) => donViID);
  // Worked out once for each unit, since two columns and their totals read the result.
  const summaries = new Map(
    grid.rows.map(({ donViID }) => {
      const own = grid.cellsOf(donViID);
      // Divides by all entries of the unit, also those without hours: 9, 9 and a missing one give
      // 18 / 3 = 6.
      const average = sum(own, ({ gioLamViec }) => gioLamViec) / own.length;
      const done = toDecimals(average, 1);
      // The percentage starts from the unrounded average, so rounding happens once: 6 of 9 hours
      // is 66.7, shown as 67.
      return [donViID, { done, percent: Number(toDecimals((average / PLAN) * 100, 0)) }];
    }),
  );
  // The totals average these rounded figures of the units, so a unit weighs the same however many
  // entries it has.
  const all = [...summaries.values()];
  const columns: WideColumn<WorkHours>[] = [
    { title: 'ĐƠN VỊ', width: 26, text: ({ tenDonVi }) => tenDonVi, total: 'TỔNG' },
    { title: 'KH', width: 8, align: 'center', text: () => PLAN, total: PLAN },
    {
      title: 'TH',
      width: 10,
      align: 'center',
      // The lookup cannot miss, because the map was filled from the same grid rows that the table
      // shows.
      text: ({ donViID }) => summaries.get(donViID)!.done,
      total: averageOf(
        all.map(({ done }) => Number(done)),
        1,
      ),
    },
    {
      title: '%',
      width: 12,
      align: 'center',
      text: ({ donViID }) => `${summaries.get(donViID)!.percent} %`,
      total: averageOf(
        all.map(({ percent }) => percent),
        0,
        ' %',
      ),
    },
    ...daysToShow(month, grid.days, today).map((day): WideColumn<WorkHours> => {
      const isSunday = dayjs(day).day() === 0;
      const hoursOf = ({ donViID }: WorkHours) => grid.cellsAt(donViID, day)[0]?.gioLamViec;
      // Missing hours are coloured like 0 hours, though their cell stays blank.
      const markOf = (unit: WorkHours) => colorOf(hoursOf(unit) ?? 0, isSunday);
      return {
        title: dayjs(day).format('D'),
        width: 11,
        align: 'center',
        headColor: isSunday ? AppColors.greyMVA : undefined,
        text: unit => shown(hoursOf(unit)),
        total: averageOf(
          grid.rows.map(unit => hoursOf(unit) ?? 0),
          1,
        ),
        background: markOf,
        // The ink is derived from the background, so it follows a changed colour by itself.
        color: unit => inkOn(markOf(unit)),
      };
    }),
  ];
  return { units: grid.rows, columns: grid.rows.length ? columns : [] };
}
