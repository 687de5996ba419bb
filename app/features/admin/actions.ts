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

export interface SearchUser {
  keyword: string;
  /** Called with nobody when the search fails. */
  onSuccess?: (found: T.EmployeeSuggestion[]) => void;
}
export const searchUser = (keyword: string, onSuccess?: SearchUser['onSuccess']) => ({
  type: T.ADMIN_PASSWORD_SEARCH_USER,
  payload: { keyword, onSuccess, onError: () => onSuccess?.([]) },
});

export interface ResetPassword {
  /** Personnel codes. */
  users: string[];
  /** Called with the codes whose password was reset. */
  onSuccess?: (reset: string[]) => void;
}
export const submitResetPassword = (users: string[], onSuccess?: ResetPassword['onSuccess']) => ({
  type: T.ADMIN_PASSWORD_SUBMIT_RESET,
  payload: { users, onSuccess },
});

export interface UnitsRequest {
  onSuccess?: (units: T.DonViItem[]) => void;
}
export const getDSDonViForSalary = (onSuccess?: UnitsRequest['onSuccess']) => ({
  type: T.ADMIN_SALARY_GET_LIST_DV,
  payload: { onSuccess },
});

export interface Month {
  /** 1 to 12. */
  thang: number;
  nam: number;
}

export interface TableRequest extends Month {
  maChiNhanh: string;
  onSuccess?: (rows: T.AdminSalaryItem[]) => void;
}
export const getListSalaryDonVi = (
  maChiNhanh: string,
  thang: number,
  nam: number,
  onSuccess?: TableRequest['onSuccess'],
) => ({ type: T.ADMIN_SALARY_GET_LIST_DATA, payload: { maChiNhanh, thang, nam, onSuccess } });

export interface PayslipRequest extends Month {
  maNS_ID: number;
  onSuccess?: (payslip: T.Payslip) => void;
}
export const getSalaryDetail = (
  maNS_ID: number,
  thang: number,
  nam: number,
  onSuccess?: PayslipRequest['onSuccess'],
) => ({ type: T.ADMIN_SALARY_GET_DETAIL, payload: { maNS_ID, thang, nam, onSuccess } });

export interface LoadConfigs {
  onSuccess?: (configs: T.ServerConfigItem[]) => void;
}
export const getAdminServerData = (onSuccess?: LoadConfigs['onSuccess']) => ({
  type: T.ADMIN_SERVER_LOAD_DATA,
  payload: { onSuccess },
});

export interface UpdateConfig {
  code: string;
  value: T.ConfigValue;
  onSuccess?: () => void;
}
export const updateAdminServerConfig = (
  code: string,
  value: T.ConfigValue,
  onSuccess?: UpdateConfig['onSuccess'],
) => ({
  type: T.ADMIN_SERVER_UPDATE_DATA,
  payload: { code, value, onSuccess },
});

export interface SyncMongoDB {
  onSuccess?: (ok: boolean, message: string) => void;
}
export const syncMongoDB = (onSuccess?: SyncMongoDB['onSuccess']) => ({
  type: T.ADMIN_SYNC_MONGODB,
  payload: { onSuccess, onError: (_code: unknown, message: string) => onSuccess?.(false, message) },
});
