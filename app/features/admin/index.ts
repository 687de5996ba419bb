import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import type { Month } from './actions';
import { AdminCommentSlice, AdminConfigServerSlice, AdminPasswordSlice, AdminSalarySlice } from './slice';
import { texts } from './texts';
import type { AdminSalaryItem } from './types';

const slices = {
  AdminCommentReducer: AdminCommentSlice,
  AdminPasswordReducer: AdminPasswordSlice,
  AdminSalaryReducer: AdminSalarySlice,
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
      AdminSalary: undefined;
      AdminSalaryDetail: Month & { html: string; salary: AdminSalaryItem };
    }
  }
}

export const admin: Feature = {
  key: 'admin',
  slices,
  texts: { admin: texts },
  routes: {
    Admin: () => import('./screens/Admin'),
    AdminComment: () => import('./screens/AdminComment'),
    AdminPassword: () => import('./screens/AdminPassword'),
    AdminServer: () => import('./screens/AdminServer'),
    AdminSalary: () => import('./screens/AdminSalary'),
    AdminSalaryDetail: () => import('./screens/AdminSalaryDetail'),
  },
};
