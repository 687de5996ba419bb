import { maybe } from '@/services/response/responseAs';

export const unit = { maDonVi: '', tenDonVi: '' };

/** A month's pay of an employee in short. */
export const pay = {
  maNS_ID: 0,
  maNS: '',
  hoTen: '',
  tenPhongban: '',
  luongCB: maybe(0),
  tongThuNhap: maybe(0),
  soTienConNhan: maybe(0),
  trangThai: maybe(0),
};
export type AdminSalaryItem = typeof pay;

export interface Month {
  /** 1 to 12. */
  thang: number;
  nam: number;
}
