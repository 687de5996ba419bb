import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { AdminSagas } from './sagas';
import { AdminCommentSlice, AdminConfigServerSlice, AdminPasswordSlice } from './slice';
import { texts } from './texts';

const slices = {
  AdminCommentReducer: AdminCommentSlice,
  AdminPasswordReducer: AdminPasswordSlice,
  AdminConfigServerReducer: AdminConfigServerSlice,
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      admin: typeof texts;
    }
    interface Routes {
      Admin: undefined;
      AdminComment: undefined;
      AdminPassword: undefined;
      AdminServer: undefined;
    }
  }
}

export const admin: Feature = {
  key: 'admin',
  slices,
  watchers: AdminSagas,
  texts: { admin: texts },
  routes: {
    Admin: () => import('./screens/Admin'),
    AdminComment: () => import('./screens/AdminComment'),
    AdminPassword: () => import('./screens/AdminPassword'),
    AdminServer: () => import('./screens/AdminServer'),
  },
};
