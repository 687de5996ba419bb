/*
 * Makes the actions by which the administrators' screens ask for work, and passes on those of the
 * four slices. A creator made with `action` turns its arguments into the payload that a worker of
 * `AdminSagas` reads. Results come back through the `onSuccess` in that payload, except for the
 * comments, which are kept in the store.
 */
import { actionsOf } from '@/store/actions';

import { AdminCommentSlice, AdminConfigServerSlice, AdminPasswordSlice, AdminSalarySlice } from './slice';
import * as T from './types';

/**
 * The sagas import this module in turn, so they are imported inside the function: at the top the
 * two would form a cycle while loading.
 */
const action = actionsOf('app/features/admin/', async () => (await import('./sagas')).AdminSagas);

export const {
  requestingAdminCommentStart,
  requestingAdminCommentStop,
  updateAdminCommentState,
  showAdminCommentError,
  dismissAdminCommentMessage,
} = AdminCommentSlice.actions;

export const {
  requestingAdminPasswordStart,
  requestingAdminPasswordStop,
  updateAdminPasswordState,
  showAdminPasswordError,
  dismissAdminPasswordMessage,
} = AdminPasswordSlice.actions;

export const {
  requestingAdminSalaryStart,
  requestingAdminSalaryStop,
  updateAdminSalaryState,
  showAdminSalaryError,
  dismissAdminSalaryMessage,
} = AdminSalarySlice.actions;

export const {
  requestingAdminServerStart,
  requestingAdminServerStop,
  updateAdminServerState,
  showAdminServerError,
  dismissAdminServerMessage,
} = AdminConfigServerSlice.actions;

/**
 * Without `loadMore` the list starts again from page 1; with it the page after the last one held
 * is asked for.
 */
export const getComments = action('ADMIN_COMMENT_GET_LIST', (loadMore: boolean = false) => ({ loadMore }));
export const onAcceptComment = action('ADMIN_COMMENT_SUBMIT_ACCEPT', (id: number) => ({ id }));
export const onDeleteComment = action('ADMIN_COMMENT_SUBMIT_DELETE', (id: number) => ({ id }));

/** Answers with nobody when the search fails. */
export const searchUser = action(
  'ADMIN_PASSWORD_SEARCH_USER',
  (keyword: string, onSuccess?: (found: T.EmployeeSuggestion[]) => void) => ({
    keyword,
    onSuccess,
    // The caller gets the same empty list for a failed search as for one without matches, so it
    // can't tell the two apart.
    onError: () => onSuccess?.([]),
  }),
);

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = action(
  'ADMIN_PASSWORD_SUBMIT_RESET',
  (users: string[], onSuccess?: (reset: string[]) => void) => ({ users, onSuccess }),
);

export const getDSDonViForSalary = action(
  'ADMIN_SALARY_GET_LIST_DV',
  (onSuccess?: (units: T.DonViItem[]) => void) => ({ onSuccess }),
);

/**
 * dayjs counts months from 0, so a `thang` taken from its `month()` needs 1 added: December is 11
 * there and 12 here.
 */
export interface Month {
  /** 1 to 12. */
  thang: number;
  nam: number;
}

export const getListSalaryDonVi = action(
  'ADMIN_SALARY_GET_LIST_DATA',
  (maChiNhanh: string, thang: number, nam: number, onSuccess?: (rows: T.AdminSalaryItem[]) => void) => ({
    maChiNhanh,
    thang,
    nam,
    onSuccess,
  }),
);

/**
 * Takes the numeric `maNS_ID`, not the text `maNS` that an `AdminSalaryItem` carries beside it.
 */
export const getSalaryDetail = action(
  'ADMIN_SALARY_GET_DETAIL',
  (maNS_ID: number, thang: number, nam: number, onSuccess?: (payslip: T.Payslip) => void) => ({
    maNS_ID,
    thang,
    nam,
    onSuccess,
  }),
);

export const getAdminServerData = action(
  'ADMIN_SERVER_LOAD_DATA',
  (onSuccess?: (configs: T.ServerConfigItem[]) => void) => ({ onSuccess }),
);

export const updateAdminServerConfig = action(
  'ADMIN_SERVER_UPDATE_DATA',
  (code: string, value: T.ConfigValue, onSuccess?: () => void) => ({ code, value, onSuccess }),
);

export const syncMongoDB = action(
  'ADMIN_SYNC_MONGODB',
  (onSuccess?: (ok: boolean, message: string) => void) => ({
    onSuccess,
    // A failure goes through the same callback as a success, with `false` and the error's message,
    // so the caller needs one function for both ends. The error's code is dropped.
    onError: (_code: unknown, message: string) => onSuccess?.(false, message),
  }),
);
