import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { PayrollSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PayrollSagas);

export const {
  requestingApprovalSalaryStart: approvalSalaryRequestingStart,
  requestingApprovalSalaryStop: approvalSalaryRequestingStop,
  showApprovalSalaryError,
  dismissApprovalSalaryMessage,
} = PayrollSlice.actions;

export const getListSalaryBranch = action(
  'SALARY_GET_LIST_BRANCH',
  (onSuccess?: (branches: T.SalaryBranch[]) => void) => ({ onSuccess }),
);

export const getListSalaryPayroll = action(
  'SALARY_GET_LIST_PAYROLL',
  (donViID: number, thang: number, nam: number, onSuccess?: (payrolls: T.PayrollItem[]) => void) => ({
    donViID,
    thang,
    nam,
    onSuccess,
  }),
);

export const updatePayrollStatus = action(
  'SALARY_UPDATE_PAYROLL_STATUS',
  (ids: number[], trangThai: number, onSuccess?: () => void) => ({ ids, trangThai, onSuccess }),
);
