import { PayrollSlice } from './slice';
import * as T from './types';

export const {
  requestingApprovalSalaryStart: approvalSalaryRequestingStart,
  requestingApprovalSalaryStop: approvalSalaryRequestingStop,
  showApprovalSalaryError,
  dismissApprovalSalaryMessage,
} = PayrollSlice.actions;

export interface BranchesRequest {
  onSuccess?: (branches: T.SalaryBranch[]) => void;
}
export const getListSalaryBranch = (onSuccess?: BranchesRequest['onSuccess']) => ({
  type: T.SALARY_GET_LIST_BRANCH,
  payload: { onSuccess },
});

export interface PayrollsRequest {
  donViID: number;
  /** From 1. */
  thang: number;
  nam: number;
  onSuccess?: (payrolls: T.PayrollItem[]) => void;
}
export const getListSalaryPayroll = (
  donViID: number,
  thang: number,
  nam: number,
  onSuccess?: PayrollsRequest['onSuccess'],
) => ({ type: T.SALARY_GET_LIST_PAYROLL, payload: { donViID, thang, nam, onSuccess } });

export interface StatusRequest {
  ids: number[];
  trangThai: number;
  onSuccess?: () => void;
}
export const updatePayrollStatus = (ids: number[], trangThai: number, onSuccess?: () => void) => ({
  type: T.SALARY_UPDATE_PAYROLL_STATUS,
  payload: { ids, trangThai, onSuccess },
});
