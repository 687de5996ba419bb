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

export const getLatestAppVersion = (onSuccess: (info?: T.AppInfo) => void) => ({
  type: T.AUTH_GET_LATEST_APP_VERSION,
  payload: { onSuccess },
});

type Done = (() => void) | null;
type Failed = T.OnError | null;

export const doLogout = (onSuccess: Done = null, onError: Failed = null) => ({
  type: T.AUTH_LOGOUT,
  payload: { onSuccess, onError },
});

export const submitLogin = (
  data: T.Credentials & { confirmCode?: string },
  onSuccess: Done = null,
  onError: Failed = null,
) => ({ type: T.AUTH_LOGIN_SUBMIT, payload: { data, onSuccess, onError } });

export const submitForgot = (username: string, onSuccess: Done = null) => ({
  type: T.AUTH_FORGOT_SUBMIT,
  payload: { username, onSuccess },
});
export const resendResetCode = (username: string, onSuccess: Done = null) => ({
  type: T.AUTH_RESET_RESEND_CODE,
  payload: { username, onSuccess },
});

export const submitResetPassword = (
  username: string,
  code: string,
  password: string,
  onSuccess: Done = null,
) => ({ type: T.AUTH_RESET_SUBMIT, payload: { username, code, password, onSuccess } });
