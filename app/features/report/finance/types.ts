/*
 * Holds one sample for each kind of reply, used both as a value that describes the shape and,
 * through typeof, as the source of the types. A sample's zeros and blanks matter for their kind,
 * not as defaults. What is wrapped in maybe may be missing, so the tables handle undefined there.
 */
import { maybe } from '@/services/response/responseAs';

/** Samples of the responses, for `responseAs`. */

export const productivity = {
  chinhanh: [{ maCN: '', tenCN: '', STT: 0 }],
  /** The average of all stands under the code "0". */
  binhQuan: [{ maChiNhanh: '', nangSuat: maybe(0) }],
  data: [{ ngay: '', maCN: '', nangSuat: 0, soCong: 0, doanhSo: 0 }],
};
export type Productivity = typeof productivity;

export const profit = { unit: '', data: [{ thang: 0, maCN: '', tenCN: '', loiNhuan: 0 }] };
export type Profit = typeof profit;
/**
 * The type of one row in the list, which the profit table works with.
 */
export type BranchProfit = Profit['data'][number];

export const cashMove = { isParent: false, accountName: '', debitAccount: 0, creditAccount: 0 };
export const balance = { accountName: '', debitBal: 0, originalDebitBal: 0 };
export const loan = { nganHang: '', tenNganHang: '', hanMuc: 0, daSuDung: 0, conLai: 0 };
export const payment = { noiDung: '', tienVND: 0, tienNgoaiTe: 0 };
export const debt = { isParent: false, customerName: '', tienNgoaiTe: 0 };

export const movement = {
  tenDonVi: '',
  tang: maybe(0),
  chamDutHD: maybe(0),
  nghiGian: maybe(0),
};
export type Movement = typeof movement;

/**
 * Attendance and hours share these fields, by which their tables group the rows.
 */
const ofUnit = { ngay: '', donViID: 0, tenDonVi: '' };
export const attendance = { ...ofUnit, idloaiLaoDong: 0, soLuong: maybe(0) };
export type Attendance = typeof attendance;
export const workHours = { ...ofUnit, gioLamViec: maybe(0) };
export type WorkHours = typeof workHours;
