/*
 * Makes the actions that ask for the units, a salary table or a payslip, and passes on those of
 * the slice. Each payload has an interface, which the sagas name as the type their worker
 * receives.
 */
import { AdminSalarySlice } from './slice';
import * as T from './types';

export const {
  requestingAdminSalaryStart,
  requestingAdminSalaryStop,
  updateAdminSalaryState,
  showAdminSalaryError,
  dismissAdminSalaryMessage,
} = AdminSalarySlice.actions;

export interface UnitsRequest {
  onSuccess?: (units: T.DonViItem[]) => void;
}
/**
 * The callback travels inside the payload, and functions don't survive being written as JSON, so
 * such an action can't be stored and sent again later.
 */
export const getDSDonViForSalary = (onSuccess?: UnitsRequest['onSuccess']) => ({
  type: T.ADMIN_SALARY_GET_LIST_DV,
  payload: { onSuccess },
});

/**
 * Also part of the route parameters of `AdminSalaryDetail`, so a change here reaches the
 * navigation too.
 */
export interface Month {
  /** 1 to 12. */
  thang: number;
  nam: number;
}

export interface TableRequest extends Month {
  maChiNhanh: string;
  onSuccess?: (rows: T.AdminSalaryItem[]) => void;
}
export const getListSalaryDonVi = (
  maChiNhanh: string,
  thang: number,
  nam: number,
  onSuccess?: TableRequest['onSuccess'],
) => ({ type: T.ADMIN_SALARY_GET_LIST_DATA, payload: { maChiNhanh, thang, nam, onSuccess } });

export interface PayslipRequest extends Month {
  maNS_ID: number;
  onSuccess?: (payslip: T.Payslip) => void;
}
export const getSalaryDetail = (
  maNS_ID: number,
  thang: number,
  nam: number,
  onSuccess?: PayslipRequest['onSuccess'],
) => ({ type: T.ADMIN_SALARY_GET_DETAIL, payload: { maNS_ID, thang, nam, onSuccess } });
