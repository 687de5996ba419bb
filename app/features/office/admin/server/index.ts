import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AdminConfigServerSlice } from './slice';

const slices = [AdminConfigServerSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminServer: undefined;
    }
  }
}

export const server: Feature = {
  key: 'office/admin/server',
  slices,
  routes: {
    AdminServer: () => import('./screens/AdminServer'),
  },
};
