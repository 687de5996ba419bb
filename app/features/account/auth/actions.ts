import { actionsOf } from '@/store/actions';

import { ForgotSlice, LoginSlice, ResetSlice } from './slice';
import * as T from './types';

const loadWorkers = async () => (await import('./sagas')).AuthSagas;
const action = actionsOf(T.PREFIX, loadWorkers);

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

export const updateAuthState = action('AUTH_UPDATE', (data: Partial<T.AuthState>) => ({ data }));
export const getStoreLogin = action('AUTH_GET_STORE_LOGIN');
export const getCodePushVersion = action('AUTH_GET_CODE_PUSH_VERSION');

/** Renews the sign-in with its refresh token. One runs at a time; a request meanwhile joins it. */
export const resumeSignIn = action('AUTH_RESUME', (onlyUnanswered: boolean = false) => ({ onlyUnanswered }));
/** Renews the sign-in only if the last attempt got no response. */
export const retryResume = () => resumeSignIn(true);

type Done = (() => void) | null;
type Failed = T.OnError | null;

export const doLogout = actionsOf('', loadWorkers)(
  'AUTH_LOGOUT',
  (onSuccess: Done = null, onError: Failed = null) => ({
    onSuccess,
    onError,
  }),
);

export const submitLogin = action(
  'AUTH_LOGIN_SUBMIT',
  (data: T.Credentials & { confirmCode?: string }, onSuccess: Done = null, onError: Failed = null) => ({
    data,
    onSuccess,
    onError,
  }),
);
