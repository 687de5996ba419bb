/*
 * Registers four sales reports with the app: how their screens are loaded, and where they stand in
 * the `Report` menu. A menu entry names its screen by the same key that `routes` and the global
 * `Routes` interface use, so a renamed screen must change in all three.
 */
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../../manifest';
import { rights } from '../rights';
import { texts } from '../texts';

/**
 * Declarations of this interface merge, which lets other features add routes of their own;
 * `undefined` means that the screen takes no parameters.
 */
declare global {
  namespace App {
    interface Routes {
      ReportSX: undefined;
      ReportKD: undefined;
      ReportSXDay: undefined;
      ReportSXHour: undefined;
    }
  }
}

/**
 * `as const` keeps the literal types, which would otherwise widen to `string`.
 */
const icon = { iconSet: 'fa', iconName: 'pie-chart' } as const;

/** What the branches make and sell, against their plan. */
export const sales: Feature = {
  key: 'report/sales',
  routes: {
    // The dynamic import leaves the screen's module unloaded until this function is called.
    ReportSX: () => import('./screens/ReportSX'),
    ReportKD: () => import('./screens/ReportKD'),
    ReportSXDay: () => import('./screens/ReportSXDay'),
    ReportSXHour: () => import('./screens/ReportSXHour'),
  },
  menus: {
    Report: [
      {
        place: 2,
        label: texts.doanhSoSanXuat,
        screen: 'ReportSX',
        ...icon,
        visible: hasRight(rights.production),
      },
      {
        place: 3,
        label: texts.doanhSoSanXuatByDay,
        screen: 'ReportSXDay',
        ...icon,
        visible: hasRight(rights.productionByDay),
      },
      {
        place: 4,
        label: texts.doanhSoSanXuatTheoGio,
        screen: 'ReportSXHour',
        ...icon,
        visible: hasRight(rights.productionByDay),
      },
      {
        place: 5,
        label: texts.doanhThuTieuThu,
        screen: 'ReportKD',
        ...icon,
        visible: hasRight(rights.revenue),
      },
    ],
  },
};
