import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCDashboardSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';
import type { QCTeamSummary, QCUnitSummary, ReportChoice, TeamError } from './types';

const slices = [QCDashboardSlice, QCEndLineDVSlice, QCLineAllSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCDashboard: undefined;
      QCLineAll: undefined;
      QCEndLineDV: ReportChoice & { data: QCUnitSummary; donViID: number };
      QCLineToMay: ReportChoice & { data: Pick<QCTeamSummary, 'phongBanID' | 'tenBoPhan'> };
      QCLineChiTietMaLoi: Omit<ReportChoice, 'type'> &
        TeamError & { phongBanID: number; tenPhongBan: string; loaiKiem: number | null };
      QCReportHour: undefined;
    }
  }
}

/** What the inspections of the lines add up to. */
export const qcReports: Feature = {
  key: 'quality/reports',
  slices,
  routes: {
    QCDashboard: () => import('./screens/QCDashboard'),
    QCLineAll: () => import('./screens/QCLineAll'),
    QCEndLineDV: () => import('./screens/QCEndLineDV'),
    QCLineToMay: () => import('./screens/QCLineToMay'),
    QCLineChiTietMaLoi: () => import('./screens/QCLineChiTietMaLoi'),
    QCReportHour: () => import('./screens/QCReportHour'),
  },
};
