import type { AppAction } from '@/store/createReducer';

import { ForgotSlice, LoginSlice, ResetSlice } from './slice';
import * as T from './types';

export const {
  requestingLoginStart,
  requestingLoginStop,
  updateLoginState,
  showLoginError,
  dismissLoginMessage,
} = LoginSlice.actions;
export const {
  requestingForgotStart,
  requestingForgotStop,
  updateForgotState,
  showForgotError,
  dismissForgotMessage,
} = ForgotSlice.actions;
export const {
  requestingResetStart,
  requestingResetStop,
  updateResetState,
  showResetError,
  dismissResetMessage,
} = ResetSlice.actions;

export const updateAuthState = (data: Partial<T.AuthState>) => ({ type: T.AUTH_UPDATE, payload: { data } });
export const getStoreLogin = (): AppAction => ({ type: T.AUTH_GET_STORE_LOGIN });
export const getCodePushVersion = (): AppAction => ({ type: T.AUTH_GET_CODE_PUSH_VERSION });

/** Renews the sign-in with its refresh token. One runs at a time; a request meanwhile joins it. */
export const resumeSignIn = (): AppAction => ({ type: T.AUTH_RESUME });
/** The same, only where the last try reached no server. */
export const retryResume = (): AppAction => ({ type: T.AUTH_RESUME, payload: { onlyUnanswered: true } });

export interface AppVersionRequest {
  onSuccess: (info?: T.AppInfo) => void;
}
export const getLatestAppVersion = (onSuccess: AppVersionRequest['onSuccess']) => ({
  type: T.AUTH_GET_LATEST_APP_VERSION,
  payload: { onSuccess },
});

export interface Callbacks {
  onSuccess?: (() => void) | null;
  onError?: T.OnError | null;
}
export const doLogout = (onSuccess: Callbacks['onSuccess'] = null, onError: Callbacks['onError'] = null) => ({
  type: T.AUTH_LOGOUT,
  payload: { onSuccess, onError },
});

export interface LoginSubmit extends Callbacks {
  data: T.Credentials & { confirmCode?: string };
}
export const submitLogin = (
  data: LoginSubmit['data'],
  onSuccess: Callbacks['onSuccess'] = null,
  onError: Callbacks['onError'] = null,
) => ({ type: T.AUTH_LOGIN_SUBMIT, payload: { data, onSuccess, onError } });

export interface CodeRequest {
  username: string;
  onSuccess?: (() => void) | null;
}
export const submitForgot = (username: string, onSuccess: CodeRequest['onSuccess'] = null) => ({
  type: T.AUTH_FORGOT_SUBMIT,
  payload: { username, onSuccess },
});
export const resendResetCode = (username: string, onSuccess: CodeRequest['onSuccess'] = null) => ({
  type: T.AUTH_RESET_RESEND_CODE,
  payload: { username, onSuccess },
});

export interface ResetSubmit extends CodeRequest {
  code: string;
  password: string;
}
export const submitResetPassword = (
  username: string,
  code: string,
  password: string,
  onSuccess: CodeRequest['onSuccess'] = null,
) => ({ type: T.AUTH_RESET_SUBMIT, payload: { username, code, password, onSuccess } });
