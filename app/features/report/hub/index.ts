import { hasRight } from '@/utils/PermissionHelpers';

import { texts as menuTexts } from '../../main/menu/texts';
import type { Feature } from '../../manifest';
import { rights } from '../rights';

declare global {
  namespace App {
    interface Routes {
      Report: undefined;
    }
  }
}

const list = () => import('./screens/Report');

/** The list of all reports, to which each adds its row. */
export const hub: Feature = {
  key: 'report/hub',
  // For those who have a tile or menu row for it, but no tab.
  routes: { Report: list },
  functions: [{ name: 'Báo cáo', screen: 'Report', image: 'iconReport' }],
  menus: {
    Menu: [
      {
        place: 2,
        label: menuTexts.functions.report,
        iconName: 'pie-chart',
        screen: 'Report',
        visible: hasRight(
          rights.production,
          rights.revenue,
          rights.productivity,
          rights.cash,
          rights.people,
          rights.lineBoard,
          'reportDeviceLocation',
          'reportDeviceFixedTime',
        ),
      },
    ],
  },
  tabs: [
    {
      name: 'Report',
      position: 5,
      visible: hasRight(rights.list),
      label: 'Báo cáo',
      icon: { set: 'fa', name: 'pie-chart', grow: -1 },
      screen: list,
    },
  ],
};
