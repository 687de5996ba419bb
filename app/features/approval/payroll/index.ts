import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { canShowApprovalSalary } from '../permissions';
import { texts } from '../texts';
import { PayrollSlice } from './slice';

const slices = [PayrollSlice];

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
  menus: {
    HomeApproval: [
      {
        place: 5,
        label: texts.approvalSalary,
        iconName: 'cash-outline',
        screen: 'ApprovalSalary',
        visible: canShowApprovalSalary,
      },
    ],
  },
  routes: { ApprovalSalary: () => import('./screens/ApprovalSalary') },
};
