import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCDashboardSlice, QCEmployeeSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';
import type { QCUnitSummary, ReportChoice } from './types';

const slices = {
  QCDashboardReducer: QCDashboardSlice,
  QCEndLineDVReducer: QCEndLineDVSlice,
  QCLineAllReducer: QCLineAllSlice,
  QCEmployeeReducer: QCEmployeeSlice,
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCDashboard: undefined;
      QCLineAll: undefined;
      QCEndLineDV: ReportChoice & { data: QCUnitSummary; donViID: number };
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
  },
};
