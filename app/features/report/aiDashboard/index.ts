/*
 * Registers the dashboard as a tab with its slice, and adds its state and route to the app's
 * global types.
 */
import type { SlicesState } from '@/store/createReducer';
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../../manifest';
import { rights } from '../rights';
import { AIDashboardSlice } from './slice';

/**
 * Serves both the registration and the `State` type, so the two can't drift apart.
 */
const slices = [AIDashboardSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AIDashboard: undefined;
    }
  }
}

/** Where managers begin: this month at a glance, and what they opened last. */
export const aiDashboard: Feature = {
  key: 'report/aiDashboard',
  slices,
  tabs: [
    {
      name: 'AIDashboard',
      position: 1,
      visible: hasRight(rights.dashboard),
      label: 'Rss',
      icon: { set: 'fa', name: 'dashboard', grow: 1 },
      // Imported on demand, so the screen's code isn't loaded together with this entry.
      screen: () => import('./screens/AIDashboard'),
    },
  ],
};
