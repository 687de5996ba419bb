/*
 * Creates the actions that ask for the sample users or change them, and the two that report the
 * outcome to the reducer.
 */
import { actionsOf } from '@/store/actions';

import type { UserState } from './slice';
import * as T from './types';

/**
 * The sagas import this module in turn, so they are loaded by a dynamic import when needed.
 */
const action = actionsOf('', async () => (await import('./sagas')).UserSagas);

type Answer<V = unknown> = (reply: V) => void;

export interface UserChange {
  param: Partial<T.SampleUser> & { idUser?: string };
  onSuccess?: Answer;
}
const change = (name: string) =>
  action(name, (param: UserChange['param'], onSuccess?: Answer): UserChange => ({ param, onSuccess }));

export const getListUser = action(T.GET_USERS, (onSuccess?: Answer<T.SampleUser[]>) => ({ onSuccess }));
export const addUser = change(T.ADD_USER);
export const updateUser = change(T.UPDATE_USER);
export const deleteUser = change(T.DELETE_USER);

/**
 * Without `data` this only ends the loading.
 */
export const userDataSuccess = (data?: Partial<UserState>) => ({ type: T.USER_DATA_SUCCESS, data });
export const userDataFail = (errorCode: number | string, errorMessage: string) => ({
  type: T.USER_DATA_FAIL,
  errorCode,
  errorMessage,
});
