import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { AdminPasswordSlice } from './slice';
import { suggestion } from './types';

const { readsInPlace, adds } = requestsOf(PREFIX, AdminPasswordSlice);

export const searchUser = readsInPlace('ADMIN_PASSWORD_SEARCH_USER', (keyword: string) =>
  told([suggestion], request(main('admin/password/users'), 'get', { keyword })),
);

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = adds('ADMIN_PASSWORD_SUBMIT_RESET', (users: string[]) =>
  told([''], request(main('admin/password/reset'), 'post', { users })),
);
