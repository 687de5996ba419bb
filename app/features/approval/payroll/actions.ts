import { PayrollSlice } from './slice';
import * as T from './types';

export const {
  requestingApprovalSalaryStart: approvalSalaryRequestingStart,
  requestingApprovalSalaryStop: approvalSalaryRequestingStop,
  showApprovalSalaryError,
  dismissApprovalSalaryMessage,
} = PayrollSlice.actions;

export const getListSalaryBranch = (onSuccess?: (branches: T.SalaryBranch[]) => void) => ({
  type: T.SALARY_GET_LIST_BRANCH,
  payload: { onSuccess },
});

export const getListSalaryPayroll = (
  donViID: number,
  thang: number,
  nam: number,
  onSuccess?: (payrolls: T.PayrollItem[]) => void,
) => ({ type: T.SALARY_GET_LIST_PAYROLL, payload: { donViID, thang, nam, onSuccess } });

export const updatePayrollStatus = (ids: number[], trangThai: number, onSuccess?: () => void) => ({
  type: T.SALARY_UPDATE_PAYROLL_STATUS,
  payload: { ids, trangThai, onSuccess },
});
