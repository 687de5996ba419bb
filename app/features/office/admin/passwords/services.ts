/*
 * Sends the employee search and the password reset to the server. The search passes its keyword
 * with a GET, the reset a list of personnel codes with a POST.
 */
import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { EmployeeSuggestion } from './types';

export const Endpoints = {
  ADMIN_RESET_SEARCH: main('admin/password/users'),
  ADMIN_RESET_PASSWORD: main('admin/password/reset'),
};

export const searchUser = (keyword: string) =>
  request<EmployeeSuggestion[]>(Endpoints.ADMIN_RESET_SEARCH, 'get', { keyword });

export const resetPassword = (users: string[]) =>
  request<string[]>(Endpoints.ADMIN_RESET_PASSWORD, 'post', { users });
