import type { NhanSuItem } from '@/components/people/PersonRow';
import type { PickedFile } from '@/platform/filePicker';

import type { CauseSolution } from '../qa_leader/types';

export interface DonViItem {
  donViID: number;
  maDonVi: string;
  tenTat: string;
}

/** A sewing line, as a department of its unit. */
export interface PhongBanItem {
  phongBanID: number;
  maDonVi: string;
  tenBoPhan: string;
}

/** An item that a line sews. */
export interface MaHangItem {
  id: number;
  maHang: string;
}

export interface SizesAndColors {
  sizes: string[];
  colors: string[];
}

/** A station where garments are inspected, such as after ironing. */
export interface CumKCS {
  id: number;
  tenCum: string;
  /** In-line or end-line. */
  loaiKiem: number;
}

/** What the next garments belong to. The phone keeps it. */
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

export type AssignedLine = Pick<QCLineConfig, 'donViID' | 'phongBanID'>;

/** An item on a line, which most look-ups ask about. */
export interface SewnItem {
  danChuyenID: number;
  phongBanID: number;
}

export interface LuyKeMauCo {
  luyKeBTP?: number;
  luyKeTo?: number;
  keHoachTo?: number;
  luyKeTong?: number;
  keHoachTong?: number;
}

/** The counters of a line, an item and a kind of check. */
export interface LineCounters {
  tongKiem: number;
  kiemDat: number;
  kiemLoi: number;
  huyBo: number;
  daSua: number;
}

export interface CatalogueError {
  maLoi: number;
  codeItem: string;
  tenLoi: string;
  maNguyenNhan: number;
  tenNguyenNhan: string;
}

/** How often an error was found on the line. */
export interface TallyEntry extends CatalogueError {
  soLoi: number;
  phongBanID: number;
}

/** A part of the garment. */
export interface ChiTietItem {
  idChiTietSP: number;
  tenChiTiet: string;
}

/** Somebody of the line, with the cluster they sew in; 0 belongs to every one. */
export type LineStaff = NhanSuItem & { maNS_ID: number; cumID: number };

export interface LineCluster {
  cumID: number;
  tenCum: string;
}

export interface LineSetUp {
  dsCum: LineCluster[];
  /** Whether every error needs somebody who is responsible. */
  batBuocNhanSu: boolean;
  dsTaiSan: TaiSanItem[];
}

/** A machine of the line, by its tag. */
export interface TaiSanItem {
  soTheTaiSan: string;
  tenTaiSan: string;
}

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
export interface RecordedError extends ChiTietItem {
  idKiem: number;
  maLoi: number;
  tenLoi: string;
  maNS?: string | null;
  daSua: boolean;
}

/** A garment that waits for its repair. */
export interface QCErrorRecord {
  id: number;
  qrcode: string;
  ghiChu?: string | null;
  image?: string | null;
  danChuyen: number;
  loaiKiem: number;
  maLoi: number;
  errors: RecordedError[];
}

export interface ScannedCode {
  /** Missing where the code has no open record. */
  detail?: Omit<QCErrorRecord, 'errors'> | null;
  errors?: RecordedError[] | null;
}

/** What every result carries. */
export type QCResult = QCLineConfig & LineCounters;

export interface PassedResult extends QCResult {
  soLuong: number;
}

export interface EmployeesResult extends QCResult {
  /** Their `maNS_ID`. */
  employees: number[];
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
export interface MeasuredQuantity {
  tenMau: string;
  tenCo: string;
  soLuongDat?: number | null;
  soLuongKhongDat?: number | null;
  /** Older replies give one quantity, and whether it failed. */
  soLuong?: number | null;
  khongDat?: boolean | null;
}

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
