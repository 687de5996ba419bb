import type { ColumnFigure } from '@/components/charts/figure';
import { formatNumberWithoutDecimal, percentOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import type { BranchReportRow, ProductionMonth, ReportBranch, RevenueMonth } from './types';

/** What can stand beside the sales of a month, in the order of the columns of a chart. */
export const comparisons = [
  { id: 'keHoach', name: 'KH', color: '#00b8e6' },
  { id: 'cungKy', name: 'CK', color: '#ffa31a' },
  { id: 'lienKe', name: 'LK', color: '#999999' },
  { id: 'tiepTheo', name: 'TT', color: '#14d310' },
] as const;
export type Comparison = (typeof comparisons)[number]['id'];

const done = { id: 'thucHien', name: 'TH', color: '#0000FF' } as const;

export const views = [
  { id: 3, name: 'Dòng' },
  { id: 1, name: 'Cột' },
  { id: 2, name: 'Đường' },
] as const;
export type View = (typeof views)[number]['id'];

type Rows = readonly BranchReportRow[];

export const rowOf = (data: Rows, { maCN }: ReportBranch) => data.find(row => row.maCN === maCN);

/** Chart of the branches: columns, or lines that also show how much of its plan each branch has reached. */
export function monthFigure(
  data: Rows,
  branches: readonly ReportBranch[],
  compared: readonly Comparison[],
  view: Exclude<View, 3>,
): ColumnFigure {
  const rows = branches.map(branch => rowOf(data, branch));
  const isLine = view === 2;
  const drawn = [done, ...comparisons.filter(({ id }) => compared.includes(id))].filter(
    ({ id }) => !isLine || id !== 'tiepTheo',
  );
  const series = drawn.map(({ id, name, color }): ColumnFigure['series'][number] => {
    const values = rows.map(row => row?.[id] ?? 0);
    return {
      name,
      color,
      values,
      draw: isLine ? 'line' : undefined,
      labels: values.map(value => formatNumberWithoutDecimal(value)),
    };
  });
  if (isLine && rows.length) {
    // 100% of the plan is drawn at the height of the highest value.
    const top = Math.max(0, ...series.flatMap(({ values }) => values.map(Number)));
    const shares = rows.map(row => (row && row.keHoach > 0 ? (100 * row.thucHien) / row.keHoach : 0));
    series.push({
      name: '% KH',
      color: '#000',
      draw: 'points',
      values: shares.map(share => (top * share) / 100),
      labels: shares.map(share => `${Math.round(share)}%`),
    });
  }
  return { categories: branches.map(({ tenTat }) => tenTat), series };
}

/** Sales without a plan count as 100%. */
export function reachedText(row: BranchReportRow | undefined) {
  const { thucHien = 0, keHoach = 0 } = row ?? {};
  const share = percentOf(thucHien, keHoach) ?? (thucHien > 0 ? 100 : 0);
  return `${toDecimals(share, 1)}%`;
}

/** All compared branches together. */
export function summaryOf(data: Rows, branches: readonly ReportBranch[]) {
  const sumOf = (field: 'thucHien' | 'keHoach') =>
    branches.reduce((sum, branch) => sum + (rowOf(data, branch)?.[field] ?? 0), 0);
  const [made, planned] = [sumOf('thucHien'), sumOf('keHoach')];
  const share = percentOf(made, planned) ?? 0;
  const textOf = (sum: number) => formatNumberWithoutDecimal(Math.max(sum, 0));
  return `TH: ${textOf(made)} | KH: ${textOf(planned)} | ${share > 0 ? toDecimals(share, 1) : 0}%`;
}

/** Branches that can be compared, and the ones that the user has chosen. */
export interface Choice {
  offered: readonly ReportBranch[];
  chosen: readonly ReportBranch[];
}

/** The first response that contains branches sets the list, and all of them are selected. */
export const productionChoice = (held: Choice, { listDonVi }: ProductionMonth): Choice =>
  held.offered.length ? held : { offered: listDonVi, chosen: listDonVi };

/** The branches are those of the month; at first the sewing ones are compared. */
export function revenueChoice({ chosen }: Choice, { data = [] }: RevenueMonth): Choice {
  const offered = data.map(({ maCN, tenCN, isCNMay }) => ({ maCN, tenTat: tenCN, isCNMay }));
  return { offered, chosen: chosen.length ? chosen : offered.filter(({ isCNMay }) => isCNMay) };
}

/** Toggles a branch. The selected branches keep the order of the list. */
export function toggled({ offered, chosen }: Choice, maCN: string): Choice {
  const isChosen = (branch: ReportBranch) => chosen.some(one => one.maCN === branch.maCN);
  return { offered, chosen: offered.filter(branch => isChosen(branch) !== (branch.maCN === maCN)) };
}
