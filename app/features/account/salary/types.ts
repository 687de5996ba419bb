import type { Numeric } from '@/utils/numbers';

export const PREFIX = 'app/features/salary/';

export interface SalaryMonthItem {
  thang: number;
  nam: number;
  /** Base pay for eight hours. */
  luongCB: Numeric;
  tongThuNhap: Numeric;
  soTienConNhan: Numeric;
}

/** A month's pay in full. What doesn't apply to a person is missing. */
export interface SalarySlip {
  hoTen: string;
  maNS: string;
  tenDonVi: string;

  luongCB: Numeric;
  ngayCong: Numeric;
  ngayPhep: Numeric;
  gioLamThem: Numeric;

  luongThoiGian?: Numeric;
  luongSanPham?: Numeric;
  luongLamThem?: Numeric;
  luongPhep?: Numeric;
  phuCapChuyenCan?: Numeric;
  phuCapDiLai?: Numeric;
  phuCapTienAn?: Numeric;
  tongThuNhap: Numeric;

  baoHiemXaHoi?: Numeric;
  baoHiemYTe?: Numeric;
  baoHiemThatNghiep?: Numeric;
  doanPhi?: Numeric;
  thueTNCN?: Numeric;
  tongKhauTru: Numeric;

  luongKy1?: Numeric;
  ungLuong?: Numeric;
  tongDaNhan: Numeric;

  soTienConNhan: Numeric;
}

/** A month that isn't settled yet has no payslip. */
export interface MonthReply {
  object: SalarySlip | null;
}

/** What a year's work is rewarded with at its end. */
export interface RewardOfYear {
  soThang: Numeric;
  luongBinhQuan: Numeric;
  xepLoai: string;
  heSo: Numeric;
  thuongNam: Numeric;
  thuongThamNien: Numeric;
  thucNhan: Numeric;
}
