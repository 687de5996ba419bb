/*
 * Describes the gate feature to the app: its slice, its two screens and the functions that open
 * them. The screens are imported when their route is asked for.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { TrackingEmployeeSlice } from './slice';

/**
 * A constant of its own, so that the global `State` below can take its type from it.
 */
const slices = [TrackingEmployeeSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      TrackingEmployee: undefined;
      TrackingEmployeeReport: undefined;
    }
  }
}

/** People who leave during work, and come back, say so at the gate. */
export const gate: Feature = {
  key: 'site/gate',
  slices,
  routes: {
    TrackingEmployee: () => import('./screens/TrackingEmployee'),
    TrackingEmployeeReport: () => import('./screens/TrackingEmployeeReport'),
  },
  functions: [
    { name: 'Đăng ký ra cổng', screen: 'TrackingEmployee', image: 'iconGate' },
    { name: 'Báo cáo ra cổng', screen: 'TrackingEmployeeReport', image: 'iconGateReport' },
  ],
};
