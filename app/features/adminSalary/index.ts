/*
 * Registers the salary table and payslip screens with their slice and sagas, and adds the state
 * and both routes to the global `App` types.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import type { Month } from './actions';
import { AdminSalarySagas } from './sagas';
import { AdminSalarySlice } from './slice';
import type { AdminSalaryItem } from './types';

const slices = { AdminSalaryReducer: AdminSalarySlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminSalary: undefined;
      /**
       * The payslip's HTML is required here, so it must have arrived before the screen can be
       * opened.
       */
      AdminSalaryDetail: Month & { html: string; salary: AdminSalaryItem };
    }
  }
}

/** A tool of the administration menu, whose texts it shares. */
export const adminSalary: Feature = {
  key: 'adminSalary',
  slices,
  watchers: AdminSalarySagas,
  routes: {
    AdminSalary: () => import('./screens/AdminSalary'),
    AdminSalaryDetail: () => import('./screens/AdminSalaryDetail'),
  },
};
