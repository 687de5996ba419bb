/*
 * Holds the administrators' calls to the back end, one function for each endpoint. A function puts
 * its arguments into the address, the query or the body and returns what `request` gives, from
 * which the workers take `data`. No state is kept and no error caught here, so a failure reaches
 * the worker that called.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type {
  AdminSalaryItem,
  ConfigValue,
  DonViItem,
  EmployeeSuggestion,
  Payslip,
  PendingComment,
  ServerConfigItem,
} from './types';

/**
 * `{id}` is a gap for `fillUrl`, and its name must match the key passed there: with id 42,
 * `news/comments/{id}/accept` becomes `news/comments/42/accept`.
 */
export const Endpoints = {
  NEWS_PENDING_COMMENTS: main('news/comments/pending'),
  NEWS_ACCEPT_COMMENT: main('news/comments/{id}/accept'),
  NEWS_DELETE_COMMENT: main('news/comments/{id}'),
  ADMIN_RESET_SEARCH: main('admin/password/users'),
  ADMIN_RESET_PASSWORD: main('admin/password/reset'),
  ADMIN_SALARY_DON_VI: main('admin/salary/units'),
  ADMIN_SALARY_LIST: main('admin/salary'),
  ADMIN_SALARY_DETAIL: main('admin/salary/detail'),
  ADMIN_SERVER_CONFIGS: main('admin/server/configs'),
  ADMIN_SERVER_CONFIG_UPDATE: main('admin/server/config'),
  ADMIN_SERVER_SYNC_MONGODB: main('admin/server/sync'),
};

/**
 * `page` counts from 1, while a list that has loaded nothing yet holds page 0.
 */
export const getPendingComments = (page: number) =>
  request<{ results: PendingComment[] }>(Endpoints.NEWS_PENDING_COMMENTS, 'get', { page });

export const acceptComment = (id: number) => request(fillUrl(Endpoints.NEWS_ACCEPT_COMMENT, { id }), 'put');

/**
 * The address names just the comment; the `delete` method alone says what is done to it.
 */
export const deleteComment = (id: number) =>
  request(fillUrl(Endpoints.NEWS_DELETE_COMMENT, { id }), 'delete');

export const searchUser = (keyword: string) =>
  request<EmployeeSuggestion[]>(Endpoints.ADMIN_RESET_SEARCH, 'get', { keyword });

export const resetPassword = (users: string[]) =>
  request<string[]>(Endpoints.ADMIN_RESET_PASSWORD, 'post', { users });

export const getUnits = () => request<DonViItem[]>(Endpoints.ADMIN_SALARY_DON_VI);

export const getTable = (maChiNhanh: string, thang: number, nam: number) =>
  request<AdminSalaryItem[]>(Endpoints.ADMIN_SALARY_LIST, 'get', { maChiNhanh, thang, nam });

export const getPayslip = (maNS_ID: number, thang: number, nam: number) =>
  request<Payslip>(Endpoints.ADMIN_SALARY_DETAIL, 'get', { maNS_ID, thang, nam });

export const getConfigs = () => request<ServerConfigItem[]>(Endpoints.ADMIN_SERVER_CONFIGS);

export function updateConfig(code: string, value: ConfigValue) {
  const body = new FormData();
  body.append('code', code);
  // Form fields carry text, so the kind of the value is lost on the way: `true` is sent as "true"
  // and 0 as "0".
  body.append('value', String(value));
  return request(Endpoints.ADMIN_SERVER_CONFIG_UPDATE, 'put', body, true, {
    'Content-Type': 'multipart/form-data',
  });
}

export const syncMongoDB = () => request<{ message: string }>(Endpoints.ADMIN_SERVER_SYNC_MONGODB, 'post');
