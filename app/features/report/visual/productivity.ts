import type { ColumnFigure } from '@/components/charts/figure';
import { percentOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { Productivities } from './types';

const COMPANY = '0';
const colors = { month: '#32cd32', adjacent: '#1f00ff', samePeriod: '#ff0000' };

const marks = [
  ['Dưới 95% bình quân', '#fc0001'],
  ['Từ 95% đến 100%', '#fdff00'],
  ['Trên 100%', '#32cd32'],
] as const;

/** Index in `marks`, by the value of a branch compared with the company's average. */
export function markOf(value: number, average: number) {
  const share = rounded(percentOf(value, average) ?? Infinity);
  return share < 95 ? 0 : share > 100 ? 2 : 1;
}

/** The branches, the most productive of the month first. */
export function branchesOf({ month, adjacent, samePeriod }: Productivities) {
  const valueIn = (rows: Productivities['month'], name: string) =>
    rows.find(({ tenChiNhanh }) => tenChiNhanh.toUpperCase() === name.toUpperCase())?.nangSuat ?? 0;
  return adjacent
    .filter(({ maChiNhanh }) => maChiNhanh !== COMPANY)
    .map(({ tenChiNhanh: name, nangSuat }) => ({
      name,
      month: valueIn(month, name),
      adjacent: nangSuat,
      samePeriod: valueIn(samePeriod, name),
    }))
    .sort((one, other) => other.month - one.month);
}

/** The month alone, each branch in the colour of its mark. */
export function marksFigure(report: Productivities): ColumnFigure {
  const branches = branchesOf(report);
  const average = report.month.find(({ maChiNhanh }) => maChiNhanh === COMPANY)?.nangSuat ?? 0;
  return {
    title: report.monthTitle,
    categories: branches.map(({ name }) => name),
    stacked: true,
    series: marks.map(([name, color], mark) => ({
      name,
      color,
      values: branches.map(({ month }) => (markOf(month, average) === mark ? month : undefined)),
    })),
    levels: average ? [{ name: 'Bình quân công ty', value: average, color: '#1f00ff' }] : [],
  };
}

/** Chart of the month and the periods it is compared with, and its percentage of the adjacent one. */
export function periodsFigure(report: Productivities): ColumnFigure {
  const branches = branchesOf(report);
  const periods = [
    ['month', report.monthTitle],
    ['adjacent', report.adjacentTitle],
    ['samePeriod', report.sameTitle],
  ] as const;
  return {
    categories: branches.map(({ name }) => name),
    series: [
      ...periods.map(([period, name]) => ({
        name,
        color: colors[period],
        quiet: true,
        values: branches.map(branch => branch[period]),
      })),
      {
        name: '%',
        draw: 'texts',
        unit: '%',
        values: branches.map(({ month, adjacent }) => {
          const percent = percentOf(month, adjacent);
          return percent === undefined ? undefined : rounded(percent, 1);
        }),
      },
    ],
  };
}
