/*
 * Creates the salary actions for units, table and payslip. Their sagas are imported through a
 * function, so creating the actions doesn't load them yet.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { AdminSalarySlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AdminSalarySagas);

/**
 * Taken from the slice, so it is a plain slice action without a saga here.
 */
export const { showAdminSalaryError } = AdminSalarySlice.actions;

export const getDSDonViForSalary = action(
  'ADMIN_SALARY_GET_LIST_DV',
  (onSuccess?: (units: T.DonViItem[]) => void) => ({ onSuccess }),
);

export interface Month {
  /** 1 to 12. */
  thang: number;
  /**
   * The full year, such as 2026.
   */
  nam: number;
}

export const getListSalaryDonVi = action(
  'ADMIN_SALARY_GET_LIST_DATA',
  (maChiNhanh: string, thang: number, nam: number, onSuccess?: (rows: T.AdminSalaryItem[]) => void) => ({
    maChiNhanh,
    thang,
    nam,
    onSuccess,
  }),
);

/**
 * The employee is given by the numeric `maNS_ID`, not by the code `maNS` that the rows show.
 */
export const getSalaryDetail = action(
  'ADMIN_SALARY_GET_DETAIL',
  (maNS_ID: number, thang: number, nam: number, onSuccess?: (payslip: T.Payslip) => void) => ({
    maNS_ID,
    thang,
    nam,
    onSuccess,
  }),
);
