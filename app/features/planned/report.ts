import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../manifest';
import { rights } from '../report/rights';
import { texts } from '../report/texts';

declare global {
  namespace App {
    interface Routes {
      AIDashboard: ToCome;
      ReportLabor: ToCome;
      ReportProfit: ToCome;
      CashFollow: ToCome;
      LaborManager: ToCome;
    }
  }
}

export const report: Feature = {
  key: 'planned/report',
  menus: {
    Report: [
      {
        ...{ place: 6, label: texts.nangsuatLD, iconSet: 'fa', iconName: 'area-chart' },
        ...{ screen: 'ReportLabor', visible: hasRight(rights.productivity) },
      },
      {
        ...{ place: 7, label: texts.loiNhuanTruocThue, iconSet: 'fa', iconName: 'pie-chart' },
        ...{ screen: 'ReportProfit', visible: hasRight(rights.profit) },
      },
      {
        ...{ place: 8, label: texts.cashFollow, iconSet: 'fa5', iconName: 'money-bill-wave' },
        ...{ screen: 'CashFollow', visible: hasRight(rights.cash) },
      },
      {
        ...{ place: 9, label: texts.laborManager, iconSet: 'fa5', iconName: 'users' },
        ...{ screen: 'LaborManager', visible: hasRight(rights.people) },
      },
    ],
  },
  tabs: [
    {
      name: 'AIDashboard',
      position: 1,
      visible: hasRight('aiDashboardView'),
      label: 'Rss',
      icon: { set: 'fa', name: 'dashboard', grow: 1 },
      screen: () => import('./PlannedTab'),
    },
  ],
};
