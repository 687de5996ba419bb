import type { ColumnFigure } from '@/components/charts/figure';
import { AppColors } from '@/theme';
import { formatNumber, percentOf } from '@/utils/numbers';
import { groupThousands, rounded, toDecimals } from '@/utils/rounding';

import type { BranchPlan, BranchPlans, Efficiencies, Efficiency } from './types';

interface Plan {
  name: string;
  keHoach: number;
  thucHien: number;
}

/** Converts amounts to the unit that is shown, which is a thousand times larger. */
const inUnits = (amount: number) => rounded(amount / 1000);

export interface Look {
  unit: string;
  /** Decimals of the branches' percentages. */
  decimals: number;
  /** Decimals of the total plan and the total actual figure. */
  totals: [plan: number, actual: number];
  /** Whether the columns also show the actual figure, not only its percentage of the plan. */
  tellsActual?: boolean;
  valueOf: (amount: number) => number;
}

/** Converts sales from USD to millions, rounded to thousands first. */
const inMillions = (amount: number) => inUnits(Number(toDecimals(amount / 1000, 0)));

export const revenueLook: Look = { unit: 'Tỷ VNĐ', decimals: 1, totals: [0, 0], valueOf: inUnits };
export const salesLook: Look = { unit: 'Mil USD', decimals: 1, totals: [1, 1], valueOf: inMillions };
export const efficiencyLook: Look = {
  unit: 'Tỷ VNĐ',
  decimals: 0,
  totals: [1, 0],
  valueOf: inUnits,
  tellsActual: true,
};

const colors = { plan: '#fe9900', actual: '#6aa74f' };

const reached = ({ keHoach, thucHien }: Omit<Plan, 'name'>, decimals: number) =>
  keHoach > 0 ? rounded(percentOf(thucHien, keHoach) ?? 0, decimals) : 0;

const planFigure = (
  plans: readonly Plan[],
  percents: number[],
  title: string | undefined,
  { unit, valueOf, tellsActual }: Look,
): ColumnFigure => ({
  title,
  unit,
  categories: plans.map(({ name }) => name),
  series: [
    { name: 'KH', values: plans.map(({ keHoach }) => valueOf(keHoach)), color: colors.plan, quiet: true },
    {
      name: 'TH',
      color: colors.actual,
      quiet: !tellsActual,
      values: plans.map(({ thucHien }) => valueOf(thucHien)),
      labels: tellsActual
        ? plans.map(({ thucHien }) => groupThousands(toDecimals(thucHien / 1000, 1)))
        : undefined,
    },
    {
      name: '%',
      values: percents,
      draw: 'texts',
      unit: '%',
      colors: percents.map(percent => (percent < 0 ? AppColors.red : undefined)),
    },
  ],
});

/** Plan and actual of each branch, and how much of its plan it has reached. */
export const branchFigure = (plans: readonly Plan[], title: string, look: Look): ColumnFigure =>
  planFigure(
    plans,
    plans.map(plan => reached(plan, look.decimals)),
    title,
    look,
  );

/** Plan and actual figure of all branches together, with the period below the columns. */
export function totalFigure(plans: readonly Plan[], period: string, look: Look): ColumnFigure {
  if (!plans.length) return { categories: [], series: [] };
  const sumOf = (field: 'keHoach' | 'thucHien') =>
    rounded(plans.reduce((sum, plan) => sum + look.valueOf(plan[field]), 0));
  const total = { keHoach: sumOf('keHoach'), thucHien: sumOf('thucHien') };
  const percent = total.keHoach ? rounded(percentOf(total.thucHien, total.keHoach) ?? 0, 1) : 0;
  const written = (value: number, decimals: number) => [
    value ? groupThousands(toDecimals(value, decimals)) : '',
  ];
  return {
    unit: look.unit,
    categories: [period],
    series: [
      {
        name: 'KH',
        color: colors.plan,
        values: [total.keHoach],
        labels: written(total.keHoach, look.totals[0]),
      },
      {
        name: 'TH',
        color: colors.actual,
        values: [total.thucHien],
        labels: written(total.thucHien, look.totals[1]),
      },
      { name: '%', values: [percent], draw: 'texts', labels: [`${formatNumber(percent)}%`] },
    ],
  };
}

/** Both periods of a report, ready to be drawn by branch or in all. */
export interface PlanReport {
  month: Plan[];
  year: Plan[];
  monthTitle: string;
  yearTitle: string;
}

export const monthTitle = (month: number | undefined, year: number | undefined) =>
  month && year ? `THÁNG ${month}/${year}` : 'THÁNG';
export const yearTitle = (year: number | undefined) => (year ? `NĂM ${year}` : 'NĂM');

/** Codes that the back end returns although they aren't branches of their own. */
const LEFT_OUT = ['13', 'XK', 'LB'];
const counts = ({ maCN }: Pick<BranchPlan, 'maCN'>) => !LEFT_OUT.includes(maCN.trim());

export function plansOf({ month, year, monthNumber, yearNumber }: BranchPlans): PlanReport {
  const named = (rows: BranchPlan[]) => rows.filter(counts).map(row => ({ ...row, name: row.tenCN }));
  return {
    month: named(month),
    year: named(year),
    monthTitle: monthTitle(monthNumber, yearNumber),
    yearTitle: yearTitle(yearNumber),
  };
}

const sameName = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();

/** Which branches there are, and in which order, the rows of the year tell, also for the month. */
export function efficienciesOf({ month, year }: Efficiencies) {
  const branches = year
    .filter(({ maChiNhanh }) => !['15', '37'].includes(maChiNhanh))
    .filter(
      ({ tenChiNhanh }, index, rows) => rows.findIndex(row => row.tenChiNhanh === tenChiNhanh) === index,
    )
    .sort((one, other) => one.stt - other.stt);
  const byBranch = (rows: Efficiency[]): Plan[] =>
    rows.length
      ? branches.map(({ tenChiNhanh: name }) => {
          const row = rows.find(({ tenChiNhanh }) => sameName(tenChiNhanh, name));
          return { name, keHoach: row?.keHoach ?? 0, thucHien: row?.thucHien ?? 0 };
        })
      : [];
  const inAll = (rows: Efficiency[]): Plan[] =>
    branches.length ? rows.filter(counts).map(row => ({ ...row, name: row.tenChiNhanh })) : [];
  const titles = {
    monthTitle: monthTitle(month[0]?.thang, month[0]?.nam),
    yearTitle: yearTitle(year[0]?.nam),
  };
  return {
    branches: { month: byBranch(month), year: byBranch(year), ...titles } satisfies PlanReport,
    total: { month: inAll(month), year: inAll(year), ...titles } satisfies PlanReport,
  };
}
