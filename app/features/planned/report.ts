import { AppImages } from '@/config/AppImages';
import { hasOneOf, hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../manifest';
import { texts as menuTexts } from '../menu/texts';

declare global {
  namespace App {
    interface Routes {
      AIDashboard: ToCome;
      Report: ToCome;
    }
  }
}

const REPORTS = [
  'reportSanXuat',
  'reportKinhDoanh',
  'reportLaborProductivity',
  'reportCashFollowView',
  'reportCBC',
  'reportDeviceLocation',
  'reportDeviceFixedTime',
  'reportLaborManager',
];
const showReport = (permissions?: string[]) => hasOneOf(REPORTS, permissions);
const screen = () => import('./PlannedTab');

export const report: Feature = {
  key: 'planned/report',
  functions: [{ id: 8, name: 'Báo cáo', screen: 'Report', image: AppImages.iconReport }],
  menus: {
    Menu: [
      {
        place: 2,
        label: menuTexts.functions.report,
        iconName: 'pie-chart',
        screen: 'Report',
        visible: showReport,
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
      screen,
    },
    {
      name: 'Report',
      position: 5,
      visible: hasRight('reportView'),
      label: 'Báo cáo',
      icon: { set: 'fa', name: 'pie-chart', grow: -1 },
      screen,
    },
  ],
};
