import { PREFIX } from '../types';

export const SALARY_GET_LIST_BRANCH = `${PREFIX}SALARY_GET_LIST_BRANCH`;
export const SALARY_GET_LIST_PAYROLL = `${PREFIX}SALARY_GET_LIST_PAYROLL`;
export const SALARY_UPDATE_PAYROLL_STATUS = `${PREFIX}SALARY_UPDATE_PAYROLL_STATUS`;

export interface SalaryBranch {
  donViID: number;
  tenDonVi: string;
  /** Whether the user may decide on its payrolls. */
  capNhat: boolean;
}

/** The pay of a department in a month. */
export interface PayrollItem {
  maBangLuong_ID: number;
  tenPhongban: string;
  tongThuNhap: number;
  trangThai: number;
}
