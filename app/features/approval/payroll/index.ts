import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { PayrollSlice } from './slice';

const slices = { ApprovalSalaryReducer: PayrollSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ApprovalSalary: undefined;
    }
  }
}

export const payroll: Feature = {
  key: 'approval/payroll',
  slices,
  routes: { ApprovalSalary: () => import('./screens/Payrolls') },
};
