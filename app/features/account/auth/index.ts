import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { retryResume } from './actions';
import AuthLoading from './screens/AuthLoading';
import AuthLogin from './screens/AuthLogin';
import { AuthSlice, ForgotSlice, LoginSlice, ResetSlice } from './slice';
import { texts } from './texts';
import type { Credentials, Failure } from './types';

const slices = [AuthSlice, LoginSlice, ForgotSlice, ResetSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      auth: typeof texts;
    }
    interface Routes {
      AuthLoading: undefined;
      AuthLogin: (Partial<Credentials> & { error?: Failure }) | undefined;
      AuthForgot: { username?: string } | undefined;
      AuthReset: { username: string };
    }
  }
}

export const auth: Feature = {
  key: 'account/auth',
  slices,
  texts: { auth: texts },
  routes: {
    AuthLoading: () => ({ default: AuthLoading }),
    AuthLogin: () => ({ default: AuthLogin }),
    AuthForgot: () => import('./screens/AuthForgot'),
    AuthReset: () => import('./screens/AuthReset'),
  },
  whenOnline: () => [retryResume()],
};
