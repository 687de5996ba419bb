import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { QCDetailsItemSlice, QCFollowErrorSlice } from './slice';

const slices = [QCFollowErrorSlice, QCDetailsItemSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      QCFollowError: undefined;
      QCDetailsItem: undefined;
    }
  }
}

/** Looks back at what was found on the lines, and at what they sew. */
export const followUp: Feature = {
  key: 'quality/followUp',
  slices,
  routes: {
    QCFollowError: () => import('./screens/QCFollowError'),
    QCDetailsItem: () => import('./screens/QCDetailsItem'),
  },
};
