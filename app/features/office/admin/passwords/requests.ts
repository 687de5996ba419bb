import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { AdminPasswordSlice } from './slice';
import { suggestion } from './types';

const { readsInPlace, sets } = requestsOf(PREFIX, AdminPasswordSlice);

export const searchUser = readsInPlace('ADMIN_PASSWORD_SEARCH_USER', (keyword: string) =>
  told([suggestion], request(Endpoints.ADMIN_RESET_SEARCH, 'get', { keyword })),
);

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = sets('ADMIN_PASSWORD_SUBMIT_RESET', (users: string[]) =>
  told([''], request(Endpoints.ADMIN_RESET_PASSWORD, 'post', { users })),
);
