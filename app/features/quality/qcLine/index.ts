import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCLineSlice, QCScanSlice } from './slice';
import type { ScanParams } from './types';

const slices = [QCLineSlice, QCScanSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCEndLine: undefined;
      QCScanQRCode: ScanParams;
    }
  }
}

/** The inspection of a sewing line, garment by garment. */
export const qcLine: Feature = {
  key: 'quality/qcLine',
  slices,
  routes: {
    QCEndLine: () => import('./screens/QCEndLine'),
    QCScanQRCode: () => import('./screens/QCScanQRCode'),
  },
};
