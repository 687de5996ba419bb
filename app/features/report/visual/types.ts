import { maybe } from '@/services/response/responseAs';

const branch = { maCN: '', tenCN: '', keHoach: 0, thucHien: 0 };
export type BranchPlan = typeof branch;

/** Plan and actual of the branches, for the month and for the year so far. */
export const branchPlans = { month: [branch], year: [branch], monthNumber: maybe(0), yearNumber: maybe(0) };
export type BranchPlans = typeof branchPlans;

const efficiency = {
  maChiNhanh: '',
  tenChiNhanh: '',
  maCN: '',
  stt: 0,
  thang: 0,
  nam: 0,
  keHoach: 0,
  thucHien: 0,
};
export type Efficiency = typeof efficiency;

export const efficiencies = { month: [efficiency], year: [efficiency] };
export type Efficiencies = typeof efficiencies;

export const attendance = {
  /** The kinds of workers; their order gives them their colours. */
  loaiLaoDong: [''],
  /** A day comes as a text or as a number; of two the greater one is the later. */
  results: [
    { ngay: null as string | number | null, tenLoaiLaoDong: '', soLuong: 0, tenDonVi: '', stt_DonVi: 0 },
  ],
};
export type Attendance = typeof attendance;

const customer = { customerName: '', doanhThu: 0, tyLe: 0 };
export type CustomerRevenue = typeof customer;

export const customerRevenues = {
  month: [customer],
  year: [customer],
  monthNumber: maybe(0),
  yearNumber: maybe(0),
};
export type CustomerRevenues = typeof customerRevenues;

export const capacity = { yearNumber: maybe(0), results: [{ thang: 0, doanhSo: 0, keHoach: 0 }] };
export type Capacity = typeof capacity;

const productivity = { maChiNhanh: '', tenChiNhanh: '', nangSuat: 0 };

/** Figures of the month, and of the two periods that it is compared with. */
export const productivities = {
  month: [productivity],
  adjacent: [productivity],
  samePeriod: [productivity],
  monthTitle: '',
  adjacentTitle: '',
  sameTitle: '',
};
export type Productivities = typeof productivities;

export interface Reports {
  revenue: BranchPlans;
  sales: BranchPlans;
  efficiency: Efficiencies;
  attendance: Attendance;
  customers: CustomerRevenues;
  capacity: Capacity;
  productivity: Productivities;
}
export type ReportName = keyof Reports;
