/*
 * Maps the name of a report to the function that draws its charts, once for the full card and once
 * for the overview. Plan reports are first brought into the common `PlanReport` form by `plansOf`
 * or `efficienciesOf`, then drawn for month and year with the look of that report. The others
 * build their figures straight from the report.
 */
import type { Figure } from '@/components/charts/figure';

import { kindsFigure, unitsFigure } from './attendance';
import { monthsFigure, yearFigure } from './capacity';
import { revenuesFigure, sharesFigure } from './customers';
import {
  branchFigure,
  efficienciesOf,
  efficiencyLook,
  type Look,
  monthTitle,
  type PlanReport,
  plansOf,
  revenueLook,
  salesLook,
  totalFigure,
  yearTitle,
} from './plans';
import { marksFigure, periodsFigure } from './productivity';
import type { ReportName, Reports } from './types';

/**
 * Ties each name to the type of its own report. Since `whole` covers all of `ReportName`, a new
 * name there fails to compile until it has a drawing.
 */
export type Drawings<N extends ReportName = ReportName> = { [K in N]: (report: Reports[K]) => Figure[] };

/**
 * Makes a drawer of two figures, month before year, from a function that draws one period. The
 * titles are renamed because `monthTitle` and `yearTitle` are also imported functions.
 */
const bothBy =
  (figureOf: typeof branchFigure) =>
  ({ month, monthTitle: ofMonth, year, yearTitle: ofYear }: PlanReport, look: Look) => [
    figureOf(month, ofMonth, look),
    figureOf(year, ofYear, look),
  ];
const byBranch = bothBy(branchFigure);
const inAll = bothBy(totalFigure);

/** What the card of each report shows. */
export const whole: Drawings = {
  revenue: report => byBranch(plansOf(report), revenueLook),
  sales: report => byBranch(plansOf(report), salesLook),
  efficiency: report => byBranch(efficienciesOf(report).branches, efficiencyLook),
  attendance: report => [unitsFigure(report)],
  // Four figures in pairs: shares and revenues of the month, then of the year. The shares carry
  // the title of the period.
  customers: ({ month, year, monthNumber, yearNumber }) => [
    sharesFigure(month, monthTitle(monthNumber, yearNumber)),
    revenuesFigure(month),
    sharesFigure(year, yearTitle(yearNumber)),
    revenuesFigure(year),
  ],
  capacity: report => [monthsFigure(report), yearFigure(report)],
  productivity: report => [marksFigure(report), periodsFigure(report)],
};

/** Charts on the overview. */
export const inShort: Drawings<'revenue' | 'sales' | 'efficiency' | 'attendance'> = {
  revenue: report => inAll(plansOf(report), revenueLook),
  sales: report => inAll(plansOf(report), salesLook),
  // Uses `total`, which is filtered differently from the `branches` on the full card, so the two
  // needn't cover the same rows.
  efficiency: report => inAll(efficienciesOf(report).total, efficiencyLook),
  attendance: report => [kindsFigure(report)],
};
