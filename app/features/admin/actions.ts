import { AdminCommentSlice, AdminConfigServerSlice, AdminPasswordSlice, AdminSalarySlice } from './slice';
import * as T from './types';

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

export const getComments = (loadMore = false) => ({
  type: T.ADMIN_COMMENT_GET_LIST,
  payload: { loadMore },
});
export const onAcceptComment = (id: number) => ({ type: T.ADMIN_COMMENT_SUBMIT_ACCEPT, payload: { id } });
export const onDeleteComment = (id: number) => ({ type: T.ADMIN_COMMENT_SUBMIT_DELETE, payload: { id } });

/** Answers with nobody when the search fails. */
export const searchUser = (keyword: string, onSuccess?: (found: T.EmployeeSuggestion[]) => void) => ({
  type: T.ADMIN_PASSWORD_SEARCH_USER,
  payload: { keyword, onSuccess, onError: () => onSuccess?.([]) },
});

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = (users: string[], onSuccess?: (reset: string[]) => void) => ({
  type: T.ADMIN_PASSWORD_SUBMIT_RESET,
  payload: { users, onSuccess },
});

export const getDSDonViForSalary = (onSuccess?: (units: T.DonViItem[]) => void) => ({
  type: T.ADMIN_SALARY_GET_LIST_DV,
  payload: { onSuccess },
});

export interface Month {
  /** 1 to 12. */
  thang: number;
  nam: number;
}

export const getListSalaryDonVi = (
  maChiNhanh: string,
  thang: number,
  nam: number,
  onSuccess?: (rows: T.AdminSalaryItem[]) => void,
) => ({ type: T.ADMIN_SALARY_GET_LIST_DATA, payload: { maChiNhanh, thang, nam, onSuccess } });

export const getSalaryDetail = (
  maNS_ID: number,
  thang: number,
  nam: number,
  onSuccess?: (payslip: T.Payslip) => void,
) => ({ type: T.ADMIN_SALARY_GET_DETAIL, payload: { maNS_ID, thang, nam, onSuccess } });

export const getAdminServerData = (onSuccess?: (configs: T.ServerConfigItem[]) => void) => ({
  type: T.ADMIN_SERVER_LOAD_DATA,
  payload: { onSuccess },
});

export const updateAdminServerConfig = (code: string, value: T.ConfigValue, onSuccess?: () => void) => ({
  type: T.ADMIN_SERVER_UPDATE_DATA,
  payload: { code, value, onSuccess },
});

export const syncMongoDB = (onSuccess?: (ok: boolean, message: string) => void) => ({
  type: T.ADMIN_SYNC_MONGODB,
  payload: { onSuccess, onError: (_code: unknown, message: string) => onSuccess?.(false, message) },
});
