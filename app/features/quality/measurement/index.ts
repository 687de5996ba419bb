import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCMeasureSlice, QCMSSlice } from './slice';
import type { ChecksQuery, MeasureParams } from './types';

const slices = [QCMeasureSlice, QCMSSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCMeasureEntry: MeasureParams;
      QCMeasureStatistic: undefined;
      /** With `maHang`, shows only this item. `onDone` is called when the user leaves. */
      QCMeasureError: ChecksQuery & { maHang?: string; onDone?: () => void };
      QCMeasureReport: undefined;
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
    QCMeasureError: () => import('./screens/QCMeasureError'),
    QCMeasureReport: () => import('./screens/QCMeasureReport'),
  },
};
