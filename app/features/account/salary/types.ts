import { maybe } from '@/services/response/responseAs';

export const salaryMonth = {
  thang: 0,
  nam: 0,
  /** Base pay for eight hours. */
  luongCB: maybe(0),
  tongThuNhap: maybe(0),
  soTienConNhan: maybe(0),
};
export type SalaryMonthItem = typeof salaryMonth;

const parts = {
  ngayCong: maybe(0),
  ngayPhep: maybe(0),
  gioLamThem: maybe(0),

  luongThoiGian: maybe(0),
  luongSanPham: maybe(0),
  luongLamThem: maybe(0),
  luongPhep: maybe(0),
  phuCapChuyenCan: maybe(0),
  phuCapDiLai: maybe(0),
  phuCapTienAn: maybe(0),

  baoHiemXaHoi: maybe(0),
  baoHiemYTe: maybe(0),
  baoHiemThatNghiep: maybe(0),
  doanPhi: maybe(0),
  thueTNCN: maybe(0),

  luongKy1: maybe(0),
  ungLuong: maybe(0),
};

/** What a month's pay is made of. What doesn't apply to a person is missing. */
export const payParts: Partial<typeof parts> = parts;

/** A month's pay in full: the list of the year has told its sums. */
export type SalarySlip = typeof payParts & SalaryMonthItem;

/** What a year's work is rewarded with at its end. */
export const rewardOfYear = {
  xepLoai: '',
  heSo: maybe(0),
  thuongNam: maybe(0),
  thuongThamNien: maybe(0),
  thucNhan: maybe(0),
};
export type RewardOfYear = typeof rewardOfYear;
