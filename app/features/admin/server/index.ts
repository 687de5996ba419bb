/*
 * Registers the screen of the server's settings with its slice, and adds the slice's state and the
 * screen's route to the global `App` types.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { AdminConfigServerSlice } from './slice';

const slices = { AdminConfigServerReducer: AdminConfigServerSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminServer: undefined;
    }
  }
}

export const server: Feature = {
  key: 'admin/server',
  slices,
  routes: {
    AdminServer: () => import('./screens/AdminServer'),
  },
};
