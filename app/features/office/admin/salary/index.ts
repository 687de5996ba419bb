/*
 * Registers the salary table and the payslip screen with their shared slice, and adds both to the
 * app-wide types.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AdminSalarySlice } from './slice';
import type { Month } from './types';
import type { AdminSalaryItem } from './types';

const slices = [AdminSalarySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminSalary: undefined;
      /**
       * The payslip travels in the params, so it must be fetched before navigating here.
       */
      AdminSalaryDetail: Month & { html: string; salary: AdminSalaryItem };
    }
  }
}

export const salary: Feature = {
  key: 'office/admin/salary',
  slices,
  routes: {
    AdminSalary: () => import('./screens/AdminSalary'),
    AdminSalaryDetail: () => import('./screens/AdminSalaryDetail'),
  },
};
