import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { PayrollItem, SalaryBranch } from './types';

export const Endpoints = {
  SALARY_APPROVAL_BRANCH: main('salary-approval/branches'),
  SALARY_APPROVAL_WAITING: main('salary-approval/payrolls'),
  SALARY_APPROVAL_UPDATE: main('salary-approval/status'),
};

export const getBranches = () => request<SalaryBranch[]>(Endpoints.SALARY_APPROVAL_BRANCH);

export const getPayrolls = (query: { donViID: number; thang: number; nam: number }) =>
  request<PayrollItem[]>(Endpoints.SALARY_APPROVAL_WAITING, 'get', query);

export const updateStatus = (ids: number[], trangThai: number) =>
  request(Endpoints.SALARY_APPROVAL_UPDATE, 'put', { ids, trangThai });
