/*
 * Registers the password screen and its slice, and adds both to the app-wide types.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AdminPasswordSlice } from './slice';

const slices = [AdminPasswordSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminPassword: undefined;
    }
  }
}

/**
 * The screen is imported only when its route asks for it.
 */
export const passwords: Feature = {
  key: 'office/admin/passwords',
  slices,
  routes: {
    AdminPassword: () => import('./screens/AdminPassword'),
  },
};
