/*
 * Describes the profile feature to the app, both as a runtime object and as global types for its
 * state, texts and routes.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { EmailSlice, PasswordSlice, PhoneSlice, ProfileSlice } from './slice';
import { emailTexts, profileTexts } from './texts';

/**
 * `App.State` is derived from this list too, so a slice added here gets its type as well.
 */
const slices = [ProfileSlice, EmailSlice, PhoneSlice, PasswordSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      profile: typeof profileTexts;
      email: typeof emailTexts;
    }
    // `undefined` means that the route takes no params.
    interface Routes {
      Profile: undefined;
      ChangePhone: undefined;
      ChangeEmail: undefined;
      ChangePassword: undefined;
    }
  }
}

export const profile: Feature = {
  key: 'account/profile',
  slices,
  texts: { profile: profileTexts, email: emailTexts },
  routes: {
    Profile: () => import('./screens/Profile'),
    ChangePhone: () => import('./screens/ChangePhone'),
    ChangeEmail: () => import('./screens/ChangeEmail'),
    ChangePassword: () => import('./screens/ChangePassword'),
  },
};
