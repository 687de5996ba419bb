import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from './slice';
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

const { reads, adds } = requestsOf(PREFIX);

/** Days are written "DD/MM/YYYY". */
export interface UntilDay {
  denNgay: string;
}
export interface Days extends UntilDay {
  tuNgay: string;
}

const report = <Reply>(path: string, reply: Reply, query: object) =>
  told(reply, request(main(`reports/${path}`), 'get', query));

export const getReportLaborData = reads('REPORT_LABOR_GET_DATA', (days: { from: string; to: string }) =>
  report('labor', productivity, days),
);

export const getPRBeforeData = reads('REPORT_PROFIT_LOSS_BEFORE_GET_DATA', (nam: number) =>
  report('profit', profit, { nam }),
);
export const getApprovalProfitMonths = reads('REPORT_PROFIT_LOSS_MONTHS', (year: number) =>
  report('profit/months', [0], { year }),
);
/** Answers with the profit of that year. */
export const saveApprovalProfitMonths = adds(
  'REPORT_PROFIT_LOSS_MONTHS_APPROVAL',
  (year: number, months: number[]) =>
    told(profit, request(main('reports/profit/months'), 'post', { year, months })),
);

export const getThuChiData = reads('CF_THU_CHI_GET_DATA', (days: Days) =>
  report('cash/moves', [cashMove], days),
);
export const getSoDuTienData = reads('CF_DU_TIEN_GET_DATA', (day: UntilDay) =>
  report('cash/balance', [balance], day),
);
export const getDuVayNHData = reads('CF_DU_VAY_BANK_GET_DATA', (day: UntilDay) =>
  report('cash/loans', [loan], day),
);
export const getDuKienChiData = reads('CF_DU_CHI_GET_DATA', (days: Days) =>
  report('cash/payments', [payment], days),
);
export const getKHNoData = reads('CF_KH_NO_GET_DATA', (day: UntilDay) => report('cash/debts', [debt], day));

export const getLMVolatilityData = reads('LM_VOLATILITY_GET_DATA', (days: Days) =>
  report('workforce/movement', [movement], days),
);
export const getLMTimeKeepingData = reads('LM_TIMEKEEPING_GET_DATA', (days: Days) =>
  report('workforce/attendance', [attendance], days),
);
export const getLMTimeWorkK8Data = reads('LM_TIMEWORK_K8_GET_DATA', (days: Days) =>
  report('workforce/hours', [workHours], days),
);
