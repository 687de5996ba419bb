/*
 * Builds the two requests that the password screen dispatches: the employee search and the reset.
 * Each reply is read by `responseAs` against a sample, a list of `suggestion` for the search and a
 * list of strings for the reset.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { AdminPasswordSlice } from './slice';
import { suggestion } from './types';

const { readsInPlace, updates } = requestsOf(PREFIX, AdminPasswordSlice);

export const searchUser = readsInPlace('ADMIN_PASSWORD_SEARCH_USER', (keyword: string) =>
  responseAs([suggestion], request(Endpoints.ADMIN_RESET_SEARCH, 'get', { keyword })),
);

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = updates('ADMIN_PASSWORD_SUBMIT_RESET', (users: string[]) =>
  responseAs([''], request(Endpoints.ADMIN_RESET_PASSWORD, 'post', { users })),
);
