export const salaryBranch = {
  donViID: 0,
  tenDonVi: '',
  /** Whether the user may decide on its payrolls. */
  capNhat: false,
};
export type SalaryBranch = typeof salaryBranch;

/** The pay of a department in a month. */
export const payrollItem = { maBangLuong_ID: 0, tenPhongban: '', tongThuNhap: 0, trangThai: 0 };
export type PayrollItem = typeof payrollItem;

export interface PayrollMonth {
  donViID: number;
  thang: number;
  nam: number;
}
