import type { NhanSuItem } from '@/components/people/PersonRow';

import type { DonViItem, PhongBanItem } from '../qcLine/types';

/** A production unit with its sewing lines. */
export interface DonViSX extends DonViItem {
  phongBan: PhongBanItem[];
}

/** What a report is about; days as "DD/MM/YYYY". */
export interface ReportQuery {
  tuNgay: string;
  denNgay: string;
  /** In-line or end-line; missing for both. */
  type?: number | null;
  /** A station of the lines; missing for all. */
  cumKCS?: number | null;
}

/** What the user has chosen of it. */
export interface ReportChoice {
  fromDate: string;
  toDate: string;
  type: number | null;
  cumKCS: number | null;
}

export interface QCSummary {
  keHoach: number;
  tongKiem: number;
  kiemDat: number;
  kiemLoi: number;
  daSua: number;
  huyBo: number;
}

export interface QCUnitSummary extends QCSummary {
  donViID: number;
  tenDonVi: string;
}

/** A sewing line. */
export interface QCTeamSummary extends QCSummary {
  phongBanID: number;
  tenBoPhan: string;
}

/** How often an error was found. */
export interface ErrorShare {
  tenLoi: string;
  soLoi: number;
}

export interface Customer {
  khachHangID: number;
  tenKhachHang: string;
}

export interface EmployeeReport {
  listPhongBan: PhongBanItem[];
  /** Who sews. */
  lstCN: NhanSuItem[];
  /** Who inspects. */
  listKCS: NhanSuItem[];
}

/** A unit's spreadsheet; `showType` 1 is a weekly report. */
export interface LineExport {
  donViID: number;
  tuNgay: string;
  denNgay: string;
  type?: number | null;
  showType: number;
}
