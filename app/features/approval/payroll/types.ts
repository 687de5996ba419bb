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
