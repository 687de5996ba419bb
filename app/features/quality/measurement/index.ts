import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCMeasureErrorSlice, QCMeasureReportSlice, QCMeasureSlice, QCMSSlice } from './slice';
import type { MeasureParams } from './types';

const slices = {
  QCMeasureReducer: QCMeasureSlice,
  QCMSReducer: QCMSSlice,
  QCMeasureErrorReducer: QCMeasureErrorSlice,
  QCMeasureReportReducer: QCMeasureReportSlice,
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCMeasureEntry: MeasureParams;
      QCMeasureStatistic: undefined;
    }
  }
}

/** Garments are measured on the line, and the figures of it. */
export const measurement: Feature = {
  key: 'quality/measurement',
  slices,
  routes: {
    QCMeasureEntry: () => import('./screens/QCMeasureEntry'),
    QCMeasureStatistic: () => import('./screens/QCMeasureStatistic'),
  },
};
