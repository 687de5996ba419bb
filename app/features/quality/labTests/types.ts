import { maybe } from '@/services/response/responseAs';

/** How the laboratory's records write a moment. */
export const MOMENT = 'YYYY-MM-DD HH:mm:ss';

const order = {
  id_dmDonHang: 0,
  maHang: '',
  nameLab: '',
  usernameCreate: '',
  /** How far it has come, in the colour for it. */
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
  /** Where there is no text for phones. */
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
  /** What came of it; missing until somebody has counted. */
  soLuongThucTe: maybe(0),
  nameThietBi: '',
  id_dmTrangThai: 0,
  /** Of the whole order. */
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
  /** Of all tests. */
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
  /** By level; 0 where there is nothing to tell. */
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
  /** What kind of sample it was. */
  khThanhToanDonNay_New: 0,
  timeNhanHang: '',
  tongTien: 0,
};
export type LabTestReportLine = typeof reportLine;

export const feeRow = { tenDayDu: '', phiThu: 0, khachKhac: 0 };
/** With the fees of single customers, each under his name in capitals. */
export type LabTestFeeRow = typeof feeRow;

export const methodRow = { tenPhuongPhapTest: '', tongNam: 0 };
/** With the samples of each month, under "T1" to "T12". */
export type LabTestMethodRow = typeof methodRow;

export const failCount = { id_dmDonHang: 0, maHang: '', soLuongFail: maybe(0) };
export type LabTestFailCount = typeof failCount;
