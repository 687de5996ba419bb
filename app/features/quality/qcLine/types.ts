import type { PickedFile } from '@/platform/filePicker';
import { maybe } from '@/services/response/responseAs';

import type { CauseSolution } from '../qaLeader/types';

export const sewingUnit = {
  donViID: 0,
  maDonVi: '',
  tenTat: '',
  /** Unit ID in the staff records, if it differs. */
  donViID_NV: maybe(0),
};
export type DonViItem = typeof sewingUnit;

/** A sewing line, as a department of its unit. */
export const sewingLine = { phongBanID: 0, maDonVi: '', tenBoPhan: '' };
export type PhongBanItem = typeof sewingLine;

/** An item that a line sews. */
export const lineItem = { id: 0, maHang: '' };
export type MaHangItem = typeof lineItem;

export const sizesAndColors = { sizes: [''], colors: [''] };
export type SizesAndColors = typeof sizesAndColors;

/** Where garments are inspected, such as after ironing. The back end has two names for its id. */
export const station = { id: maybe(0), cumID: maybe(0), tenCum: '' };
export type CumKCS = typeof station;

/** Line, item and kind of check for the next garments. Persisted. */
export interface QCLineConfig {
  /** Who chose it. */
  maNS?: string;
  donViID: number;
  phongBanID: number;
  /** The `id` of an item of the line, not its code. */
  maHang: number;
  qcType: number;
  /** The station; 0 or missing where there is none. */
  cumKCS?: number | null;
  size?: string;
  color?: string;
}

/** The line that an inspector is to check, where there is one. */
export const assignedLine = maybe({ donViID: 0, phongBanID: 0 });

/** An item on a line, which most look-ups ask about. */
export interface SewnItem {
  danChuyenID: number;
  phongBanID: number;
}

export const cumulative = {
  luyKeBTP: 0,
  luyKeTo: 0,
  keHoachTo: 0,
  luyKeTong: 0,
  keHoachTong: 0,
};
export type LuyKeMauCo = typeof cumulative;

/** The counters of a line, an item and a kind of check. */
export const lineCounters = { tongKiem: 0, kiemDat: 0, kiemLoi: 0, huyBo: 0, daSua: 0 };
export type LineCounters = typeof lineCounters;

export const catalogueError = { maLoi: 0, codeItem: '', tenLoi: '', maNguyenNhan: 0, tenNguyenNhan: '' };
export type CatalogueError = typeof catalogueError;

/** How often an error was found on the line. */
export const tallyEntry = { ...catalogueError, soLoi: 0, phongBanID: 0 };
export type TallyEntry = typeof tallyEntry;

export const garmentPart = { idChiTietSP: 0, tenChiTiet: '' };
export type ChiTietItem = typeof garmentPart;

/** Somebody of the line, with the cluster they sew in; 0 belongs to every one. */
export const lineWorker = { maNS: '', maNS_ID: 0, hoTen: '', cumID: 0 };
export type LineStaff = typeof lineWorker;

export const lineSetUp = {
  dsCum: [{ cumID: 0, tenCum: '' }],
  /** Whether every error needs somebody who is responsible. */
  batBuocNhanSu: false,
};
export type LineCluster = (typeof lineSetUp.dsCum)[number];

/** An error as the inspector has picked it, before it is sent. */
export interface ChosenError extends CatalogueError, ChiTietItem {
  /** Tells rows apart: the same error can be found on the same part twice. */
  id: string;
  maNS_ID?: number;
  maNS?: string;
  cumID?: number;
}

/** An error as it is sent. */
export interface QCErrorLine {
  chiTiet: number;
  maLoi: number;
  cumCBC?: number;
  MaNS_ID_Loi?: number;
  nguyenNhanGiaiPhap: Pick<CauseSolution, 'id_NguyenNhan' | 'id_GiaiPhap'>[];
}

/** An error of a garment that waits for its repair. */
const recordedError = {
  ...garmentPart,
  idKiem: 0,
  maLoi: 0,
  tenLoi: '',
  maNS: maybe(''),
  daSua: false,
};
export type RecordedError = typeof recordedError;

export const scannedCode = {
  /** Missing where the code has no open record. */
  detail: maybe({
    id: 0,
    qrcode: '',
    ghiChu: maybe(''),
    image: maybe(''),
    danChuyen: 0,
    loaiKiem: 0,
    maLoi: 0,
  }),
  errors: [recordedError],
};
export type ScannedCode = typeof scannedCode;

/** A garment that waits for its repair. */
export type QCErrorRecord = NonNullable<ScannedCode['detail']> & Pick<ScannedCode, 'errors'>;

/** What every result carries. */
export interface QCResult extends QCLineConfig {
  /**
   * Counters before this result. A function, because functions are ignored when requests are compared: pressing
   * again after a lost response counts as a retry, even if the counters have changed.
   */
  counters: () => LineCounters;
}

export interface PassedResult extends QCResult {
  soLuong: number;
}

export interface EmployeesResult extends QCResult {
  /**
   * `maNS_ID` of the workers, in the order of selection. A function, because functions are ignored when requests are
   * compared: `team` is compared instead.
   */
  employees: () => number[];
  /** The IDs of `employees` in sorted order: selecting the same workers in another order is still a retry. */
  team: number[];
}

export interface CancelledResult extends QCResult {
  image?: PickedFile;
}

export interface ErrorResult extends QCResult {
  tenMaHang: string;
  qrCode: string;
  errorNote: string;
  image?: PickedFile;
  soTheTaiSan?: string;
  errors: QCErrorLine[];
}

/** What was measured of a colour and size. */
export const measuredQuantity = {
  tenMau: '',
  tenCo: '',
  soLuongDat: maybe(0),
  soLuongKhongDat: maybe(0),
  /** Older replies give one quantity, and whether it failed. */
  soLuong: 0,
  khongDat: false,
};
export type MeasuredQuantity = typeof measuredQuantity;

export interface ScanParams {
  /** 1 reads the label of a garment without an open record, and takes a photo of it; 2 one that has a record. */
  type: 1 | 2;
  phongBanID?: number;
  /** Offers a field for typing the code. */
  canManually?: boolean;
  /** Off: hands the code back without asking the back end. */
  checkQRCode?: boolean;
  onSuccess?: (code: string, found?: PickedFile | QCErrorRecord) => void;
  onCancelScan?: () => void;
}
