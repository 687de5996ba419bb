import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { QCDashboardSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).QCReportSagas);

export const { updateDashboardState } = QCDashboardSlice.actions;

export const getDonViSanXuat = action('QC_REPORT_UNITS', (onSuccess?: (units: T.DonViSX[]) => void) => ({
  onSuccess,
}));

type Kind = number | null | undefined;

/** Reads a report about every unit. */
const ofAll = <Row>(name: string) =>
  action(
    name,
    (fromDate: string, toDate: string, type: Kind, cumKCS: Kind, onSuccess: (rows: Row[]) => void) => ({
      ...{ fromDate, toDate, type, cumKCS },
      onSuccess,
    }),
  );

export const getTHData = ofAll<T.QCUnitSummary>('QC_REPORT_ALL');
export const getReportPieAll = ofAll<T.ErrorShare>('QC_REPORT_ALL_ERRORS');

/** Reads a report about the lines of a unit. */
const ofUnit = <Row>(name: string) =>
  action(
    name,
    (
      donViID: number,
      fromDate: string,
      toDate: string,
      type: Kind,
      cumKCS: Kind,
      onSuccess: (rows: Row[]) => void,
    ) => ({ ...{ donViID, fromDate, toDate, type, cumKCS }, onSuccess }),
  );

export const getTHDataDonVi = ofUnit<T.QCTeamSummary>('QC_REPORT_UNIT');
export const getReportPieDonVi = ofUnit<T.ErrorShare>('QC_REPORT_UNIT_ERRORS');

export const exportExcel = action(
  'QC_REPORT_EXPORT',
  (params: T.LineExport, onSuccess?: (path: string) => void) => ({ params, onSuccess }),
);

export const exportHours = action('QC_REPORT_HOUR_EXPORT', (query: T.PlaceQuery) => query);

export const getDSKhachHang = action(
  'QC_REPORT_CUSTOMERS',
  (tuNgay: string, denNgay: string, onSuccess: (customers: T.Customer[]) => void) => ({
    tuNgay,
    denNgay,
    onSuccess,
  }),
);

export const getTongHopAll = action(
  'QC_REPORT_SUMMARY',
  (
    tuNgay: string,
    denNgay: string,
    loaiKiem: Kind,
    cumKCS: Kind,
    khachHang: Kind,
    onSuccess: (rows: T.QCUnitSummary[]) => void,
  ) => ({ ...{ tuNgay, denNgay, type: loaiKiem, cumKCS, khachHang }, onSuccess }),
);
