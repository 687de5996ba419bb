/*
 * Fetches the units, the salary table of a unit and a single payslip. The table is asked for by
 * unit code, the payslip by the employee's numeric id, and both need month and year.
 */
import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { AdminSalaryItem, DonViItem, Payslip } from './types';

export const Endpoints = {
  ADMIN_SALARY_DON_VI: main('admin/salary/units'),
  ADMIN_SALARY_LIST: main('admin/salary'),
  ADMIN_SALARY_DETAIL: main('admin/salary/detail'),
};

export const getUnits = () => request<DonViItem[]>(Endpoints.ADMIN_SALARY_DON_VI);

export const getTable = (maChiNhanh: string, thang: number, nam: number) =>
  request<AdminSalaryItem[]>(Endpoints.ADMIN_SALARY_LIST, 'get', { maChiNhanh, thang, nam });

export const getPayslip = (maNS_ID: number, thang: number, nam: number) =>
  request<Payslip>(Endpoints.ADMIN_SALARY_DETAIL, 'get', { maNS_ID, thang, nam });
