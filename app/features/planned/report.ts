/*
 * Adds the `AIDashboard` tab at position 1, with the right `aiDashboardView` as its condition.
 */
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      AIDashboard: ToCome;
    }
  }
}

export const report: Feature = {
  key: 'planned/report',
  tabs: [
    {
      name: 'AIDashboard',
      position: 1,
      visible: hasRight('aiDashboardView'),
      label: 'Rss',
      icon: { set: 'fa', name: 'dashboard', grow: 1 },
      // Loads the tab's code when called, not with the manifest.
      screen: () => import('./PlannedTab'),
    },
  ],
};
