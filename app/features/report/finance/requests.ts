/*
 * Declares the reads of the finance reports and the one update among them. A read turns its
 * argument into the query of a GET and checks the reply against a sample through the shared
 * helper. Saving the approved months takes two requests, one after the other: the months are asked
 * for again, the ticks are merged with them, and the result is posted.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { monthsOnNewest, type Ticks } from './approvedMonths';
import {
  attendance,
  balance,
  cashMove,
  debt,
  loan,
  movement,
  payment,
  productivity,
  profit,
  workHours,
} from './types';

const { reads, updates } = requestsOf('app/features/report/finance/');

/** Days are written "DD/MM/YYYY". */
export interface UntilDay {
  denNgay: string;
}
/**
 * Adds the first day to the last one, so reports over a range and reports up to a day share the
 * name of the last day in their queries.
 */
export interface Days extends UntilDay {
  tuNgay: string;
}

/**
 * The type of the reply is inferred from the sample, so what a screen receives changes with the
 * sample passed here. A sample within an array stands for a list of such rows.
 */
const report = <Reply>(key: keyof typeof Endpoints, reply: Reply, query: object) =>
  responseAs(reply, request(Endpoints[key], 'get', query));

/**
 * This endpoint names its range in English, unlike the reports below that take Days.
 */
export const getReportLaborData = reads('REPORT_LABOR_GET_DATA', (days: { from: string; to: string }) =>
  report('REPORT_LABOR', productivity, days),
);

export const getPRBeforeData = reads('REPORT_PROFIT_LOSS_BEFORE_GET_DATA', (nam: number) =>
  report('REPORT_PROFIT_BEFORE_TAX', profit, { nam }),
);
/**
 * The reply is a list of numbers. The read below and the save share this request; the save repeats
 * it just before posting, so that its ticks are merged with the newest months and not with those
 * the screen loaded earlier.
 */
const askMonths = (year: number) => report('REPORT_PROFIT_MONTHS', [0], { year });
export const getApprovalProfitMonths = reads('REPORT_PROFIT_LOSS_MONTHS', askMonths);
/** Returns the profit of that year. */
export const saveApprovalProfitMonths = updates(
  'REPORT_PROFIT_LOSS_MONTHS_APPROVAL',
  (year: number, ticks: Ticks, known: readonly Ticks[]) =>
    responseAs(
      profit,
      request(
        Endpoints.REPORT_PROFIT_SAVE_MONTHS,
        'post',
        askMonths(year).then(({ data }) => ({
          year,
          months: monthsOnNewest(ticks, known, data),
        })),
      ),
    ),
);

export const getThuChiData = reads('CF_THU_CHI_GET_DATA', (days: Days) =>
  report('CF_THU_CHI_DATA', [cashMove], days),
);
/**
 * Asks with a last day alone, as do the loans and the customers' debts below.
 */
export const getSoDuTienData = reads('CF_DU_TIEN_GET_DATA', (day: UntilDay) =>
  report('CF_DU_TIEN_DATA', [balance], day),
);
export const getDuVayNHData = reads('CF_DU_VAY_BANK_GET_DATA', (day: UntilDay) =>
  report('CF_DU_VAY_BANK_DATA', [loan], day),
);
export const getDuKienChiData = reads('CF_DU_CHI_GET_DATA', (days: Days) =>
  report('CF_DU_CHI_DATA', [payment], days),
);
export const getKHNoData = reads('CF_KH_NO_GET_DATA', (day: UntilDay) =>
  report('CF_KHACH_HANG_DATA', [debt], day),
);

export const getLMVolatilityData = reads('LM_VOLATILITY_GET_DATA', (days: Days) =>
  report('LM_VOLATILITY', [movement], days),
);
export const getLMTimeKeepingData = reads('LM_TIMEKEEPING_GET_DATA', (days: Days) =>
  report('LM_TIMEKEEPING', [attendance], days),
);
export const getLMTimeWorkK8Data = reads('LM_TIMEWORK_K8_GET_DATA', (days: Days) =>
  report('LM_TIMEWORK_K8', [workHours], days),
);
