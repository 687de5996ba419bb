/*
 * Names the action types of the salary requests and describes the data that answers them.
 */
import type { Numeric } from '@/utils/numbers';

import { PREFIX } from '../admin/types';

/**
 * The prefix is that of the administration, so the full text is
 * `app/features/admin/ADMIN_SALARY_GET_LIST_DV`.
 */
export const ADMIN_SALARY_GET_LIST_DV = `${PREFIX}ADMIN_SALARY_GET_LIST_DV`;
export const ADMIN_SALARY_GET_LIST_DATA = `${PREFIX}ADMIN_SALARY_GET_LIST_DATA`;
export const ADMIN_SALARY_GET_DETAIL = `${PREFIX}ADMIN_SALARY_GET_DETAIL`;

export interface DonViItem {
  maDonVi: string;
  tenDonVi: string;
}

/** A month's pay of an employee in short. */
export interface AdminSalaryItem {
  maNS_ID: number;
  maNS: string;
  hoTen: string;
  tenPhongban: string;
  luongCB: Numeric;
  tongThuNhap: Numeric;
  soTienConNhan: Numeric;
  trangThai?: number;
}

export interface Payslip {
  /** An HTML text. */
  detail: string;
}
