import type { Numeric } from '@/utils/numbers';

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
