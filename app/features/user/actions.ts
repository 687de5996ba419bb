import type { UserState } from './slice';
import * as T from './types';

type Answer<V = unknown> = (reply: V) => void;

export interface UserChange {
  param: Partial<T.SampleUser> & { idUser?: string };
  onSuccess?: Answer;
}
const change = (type: string) => (param: UserChange['param'], onSuccess?: Answer) => ({
  type,
  payload: { param, onSuccess },
});

export const getListUser = (onSuccess?: Answer<T.SampleUser[]>) => ({
  type: T.GET_USERS,
  payload: { onSuccess },
});
export const addUser = change(T.ADD_USER);
export const updateUser = change(T.UPDATE_USER);
export const deleteUser = change(T.DELETE_USER);

export const userDataSuccess = (data?: Partial<UserState>) => ({ type: T.USER_DATA_SUCCESS, data });
export const userDataFail = (errorCode: number | string, errorMessage: string) => ({
  type: T.USER_DATA_FAIL,
  errorCode,
  errorMessage,
});
