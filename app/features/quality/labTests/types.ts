import { maybe } from '@/services/response/responseAs';

/** Date and time format of the laboratory's records. */
export const MOMENT = 'YYYY-MM-DD HH:mm:ss';

const order = {
  id_dmDonHang: 0,
  maHang: '',
  nameLab: '',
  usernameCreate: '',
  /** Status and its colour. */
  trangThaiMobile: '',
  colorMobile: '',
};

/** An order for tests, as the list tells of it. */
export const listedOrder = { ...order, tenChiNhanhMay: '', timecreate: '' };
export type DonHangLabItem = typeof listedOrder;

/** A test method on one material of an order. */
const test = {
  id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: 0,
  tenPhuongPhapTest: '',
  tenNguyenPhuLieu: '',
  trangThaiMobile: '',
  /** Shown if `trangThaiMobile` is empty. */
  trangThaiTest: '',
  colorMobile: '',
  vanBanBaoCaoKetQua: '',
  note: '',
  urlFileBaoCao: '',
  tenFileBaoCao: '',
};
export type LabTest = typeof test;

const orderedTest = {
  ...test,
  soPhutTest: 0,
  soLuongKeHoach: 0,
  /** Quantity received; missing until it has been counted. */
  soLuongThucTe: maybe(0),
  nameThietBi: '',
  id_dmTrangThai: 0,
  /** Status of the whole order. */
  id_dmTrangThai_DH: 0,
};
export type ChiTietTestItem = typeof orderedTest;

const attachment = { id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: 0, tenFileImage: '', urlFileImage: '' };
export type FileImageItem = typeof attachment;

export const orderDetail = {
  detail: {
    ...order,
    timeCreate: '',
    timeNhanHang: '',
    usernameNhanHang: '',
    timeEndKeHoach: '',
    timeEndLabDuKien: '',
  },
  list: [orderedTest],
  /** Attachments of all tests. */
  images: [attachment],
};
export type OrderDetail = typeof orderDetail;

const failedTest = { ...test, maHang: '', timeNhanHang: '', nameColor: '', nameLab: '' };
export type LabTestFailLine = typeof failedTest;
export const failedTests = { list: [failedTest] };

const choice = { ID: 0, TenDanhMuc: '' };
export type Choice = typeof choice;

const branch = { maChiNhanh: '', tenChiNhanh: '' };
export type Branch = typeof branch;

/** What filters offer. */
export const config = {
  ds_RoomLab: [{ ...choice, id_ChiNhanh: '' }],
  /** The kinds of reports. */
  ds_BaoCao: [choice],
  ds_ChiNhanh: [branch],
  ds_KhachHang_DacBiet: [choice],
};
export type RoomLabItem = (typeof config.ds_RoomLab)[number];

export const report = {
  id_baoCao: 0,
  id_dm_loaiBaoCao: 0,
  ten_loaiBaoCao: '',
  tenDayDu: '',
  tenKhachHang: '',
  usernameUpdated: '',
  timeUpdated: '',
  /** Status of each approval level; 0 if there is none. */
  trangThaiPheDuyet1: 0,
  trangThaiPheDuyet2: 0,
  trangThaiPheDuyet3: 0,
  /** The same report in the digital office; 0 where it isn't there. */
  id_vanBanBaoCao_VPS: 0,
};
export type LabTestReportItem = typeof report;

/** What both hold depends on the kind of report: see `reports.ts`. */
export interface LabTestReportData {
  master?: unknown;
  details?: unknown;
}
export const reportData: LabTestReportData = {};

export const reportLine = {
  soBaoCao: '',
  maHang: '',
  /** Kind of sample: 0 production, 1 shipment, 2 internal. */
  khThanhToanDonNay_New: 0,
  timeNhanHang: '',
  tongTien: 0,
};
export type LabTestReportLine = typeof reportLine;

export const feeRow = { tenDayDu: '', phiThu: 0, khachKhac: 0 };
/** Some customers have a field of their own with their fees; its name is theirs in capitals. */
export type LabTestFeeRow = typeof feeRow;

export const methodRow = { tenPhuongPhapTest: '', tongNam: 0 };
/** Fields "T1" to "T12" have the number of samples per month. */
export type LabTestMethodRow = typeof methodRow;

export const failCount = { id_dmDonHang: 0, maHang: '', soLuongFail: maybe(0) };
export type LabTestFailCount = typeof failCount;
