import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCDashboardSlice, QCEmployeeSlice, QCEndLineDVSlice, QCLineAllSlice } from './slice';

const slices = {
  QCDashboardReducer: QCDashboardSlice,
  QCEndLineDVReducer: QCEndLineDVSlice,
  QCLineAllReducer: QCLineAllSlice,
  QCEmployeeReducer: QCEmployeeSlice,
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

/** What the inspections of the lines add up to. */
export const qcReports: Feature = { key: 'quality/reports', slices };
