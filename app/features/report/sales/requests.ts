/*
 * Defines the reads behind the production and revenue reports. An ask function sends the request
 * and hands the answer to `responseAs` with a sample object from `types`, which also gives the
 * result its type. `reads` and `readsInPlace` then turn such a function into what the screens pass
 * to `useFetch` or `MonthReport`.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { branchHour, hourMark, productionDay, productionMonth, revenueMonth } from './types';

const { reads, readsInPlace } = requestsOf('app/features/report/');

/** The back end takes several months; the reports are about one. */
const ofMonth = (month: number, year: number) => ({
  from_month: month,
  from_year: year,
  to_month: month,
  to_year: year,
});

/**
 * Shared by the two production reads below, so both send the same query: March 2024 goes out as
 * from 3/2024 to 3/2024.
 */
const askProduction = (month: number, year: number) =>
  responseAs(productionMonth, request(Endpoints.REPORT_SX, 'get', ofMonth(month, year)));
const askRevenue = (month: number, year: number) =>
  responseAs(revenueMonth, request(Endpoints.REPORT_DT, 'get', ofMonth(month, year)));

export const getReportSXData = reads('REPORT_SX_GET_DATA', askProduction);
export const getReportKDData = reads('REPORT_KD_GET_DATA', askRevenue);
/** Variants for screens that also show other data. */
export const getProductionInPlace = readsInPlace('REPORT_SX_GET_IN_PLACE', askProduction);
export const getRevenueInPlace = readsInPlace('REPORT_KD_GET_IN_PLACE', askRevenue);

/** Days are "DD/MM/YYYY". */
export const getReportSXDailyData = reads('REPORT_SX_DAILY_GET_DATA', (ngay: string) =>
  responseAs(productionDay, request(Endpoints.REPORT_SX_DAY, 'get', { ngay })),
);
/**
 * The sample in an array stands for a list of such records.
 */
export const getReportSXHourlyMocGio = reads('REPORT_SX_HOURLY_GET_MOC_GIO', () =>
  responseAs([hourMark], request(Endpoints.REPORT_SX_HOURLY_MOC_GIO)),
);
/**
 * `mocGio` is the `soTT` of one of the hour marks, so those have to be read first.
 */
export const getReportSXHourlyData = reads(
  'REPORT_SX_HOURLY_GET_DATA',
  (query: { ngay: string; mocGio: number }) =>
    responseAs([branchHour], request(Endpoints.REPORT_SX_HOURLY_DETAIL, 'get', query)),
);
