/*
 * Turns the attendance report into a ring of worker kinds and into stacked columns per unit. Both
 * figures first narrow the rows to the newest day, then add up `soLuong` for each kind in
 * `loaiLaoDong`. That list sets the order of the slices and series.
 */
import type { ColumnFigure, PieFigure } from '@/components/charts/figure';
import { formatDate } from '@/utils/dates';
import { sumOf } from '@/utils/numbers';

import type { Attendance } from './types';

/**
 * Taken by place in `loaiLaoDong`, so a kind has the same colour in both figures.
 */
const colors = ['#92c47d', '#fe6f31', '#4887e8', 'cyan', 'navy'];

const nameOf = (kind: string) => kind.trim().toUpperCase();

/** The workers present on the newest day that the report has. */
function newestDay({ results }: Attendance) {
  // Rows without a day are passed over. Text days are compared as text, so they must sort by time,
  // as 2024-03-02 does after 2024-03-01.
  const day = results.reduce<string | number>(
    (newest, { ngay }) => (ngay && ngay > newest ? ngay : newest),
    '',
  );
  return { title: `Ngày ${formatDate(day, 'DD/MM/YYYY')}`, rows: results.filter(({ ngay }) => ngay === day) };
}

/**
 * Kinds match regardless of case and outer spaces: rows of "May " and "MAY" add up to one count.
 */
const countOf = (rows: Attendance['results'], kind: string) =>
  sumOf(
    rows.filter(({ tenLoaiLaoDong }) => nameOf(tenLoaiLaoDong) === nameOf(kind)),
    ({ soLuong }) => soLuong,
  );

export function kindsFigure(report: Attendance): PieFigure {
  const { title, rows } = newestDay(report);
  if (!rows.length) return { slices: [] };
  return {
    title,
    ring: true,
    slices: report.loaiLaoDong.map((kind, index) => ({
      name: nameOf(kind),
      value: countOf(rows, kind),
      color: colors[index],
    })),
  };
}

export function unitsFigure(report: Attendance): ColumnFigure {
  const { title, rows } = newestDay(report);
  // Keeps the first row of each unit, whose `stt_DonVi` then decides the order. `filter` has made
  // a new array, so sorting leaves the report's own rows as they were.
  const units = rows
    .filter(({ tenDonVi }, index) => rows.findIndex(row => row.tenDonVi === tenDonVi) === index)
    .sort((one, other) => one.stt_DonVi - other.stt_DonVi)
    .map(({ tenDonVi }) => tenDonVi);
  return {
    title,
    stacked: true,
    categories: units.map(unit => unit.toUpperCase()),
    series: report.loaiLaoDong.map((kind, index) => {
      const values = units.map(unit =>
        countOf(
          rows.filter(({ tenDonVi }) => tenDonVi === unit),
          kind,
        ),
      );
      // A zero gets an empty label instead of a number: the values 12 and 0 give the labels
      // undefined and ''.
      return {
        name: nameOf(kind),
        color: colors[index],
        values,
        labels: values.map(value => (value > 0 ? undefined : '')),
      };
    }),
  };
}
