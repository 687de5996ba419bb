/*
 * Builds the three salary requests that the table screen dispatches: units, table and payslip.
 * Each reply goes through `responseAs` with a sample of the expected shape, and each request is
 * tied to `AdminSalarySlice`.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { AdminSalarySlice } from './slice';
import { pay, unit } from './types';

const { reads } = requestsOf(PREFIX, AdminSalarySlice);

export const getDSDonViForSalary = reads('ADMIN_SALARY_GET_LIST_DV', () =>
  responseAs([unit], request(Endpoints.ADMIN_SALARY_DON_VI)),
);

/**
 * `thang` runs from 1 to 12, so a day.js month needs 1 added before it gets here.
 */
export const getListSalaryDonVi = reads(
  'ADMIN_SALARY_GET_LIST_DATA',
  (maChiNhanh: string, thang: number, nam: number) =>
    responseAs([pay], request(Endpoints.ADMIN_SALARY_LIST, 'get', { maChiNhanh, thang, nam })),
);

/** The payslip is an HTML text. */
export const getSalaryDetail = reads(
  'ADMIN_SALARY_GET_DETAIL',
  (maNS_ID: number, thang: number, nam: number) =>
    responseAs({ detail: '' }, request(Endpoints.ADMIN_SALARY_DETAIL, 'get', { maNS_ID, thang, nam })),
);
