/*
 * Keeps the sample users' list, loading flag and last error. A request's action sets `loading`,
 * and either outcome clears it.
 */
import { createReducer, named } from '@/store/createReducer';

import * as T from './types';

const initial = {
  loading: false,
  showError: false,
  errorCode: 0 as number | string,
  errorMessage: '',
  /** After a delete this is the response, which isn't a list, until the users are reloaded. */
  listUsers: [] as T.SampleUser[] | object,
};

const load = (state: typeof initial) => ({ ...state, loading: true });

export const UserSlice = named(
  'UserReducer',
  createReducer(initial, {
    [T.GET_USERS]: load,
    [T.ADD_USER]: load,
    [T.UPDATE_USER]: load,
    [T.DELETE_USER]: load,
    // Spreading a missing `data` changes nothing, so an add or update ends the loading and leaves
    // the list alone.
    [T.USER_DATA_SUCCESS]: (state, { data }) => ({ ...state, ...data, loading: false }),
    [T.USER_DATA_FAIL]: (state, { errorCode, errorMessage }) => ({
      ...state,
      errorCode,
      errorMessage,
      showError: true,
      loading: false,
    }),
  }),
);

export type UserState = typeof initial;
