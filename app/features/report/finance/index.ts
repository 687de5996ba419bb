/*
 * Registers the finance and workforce reports: their slice, their screens and four items of the
 * report menu. The global types declare the same routes, so a new screen needs its name in
 * `Routes` and a loader under `routes`; a menu item is added only where it should be reached from
 * the report menu. Each item is shown according to its own right.
 */
import type { SlicesState } from '@/store/createReducer';
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../../manifest';
import { rights } from '../rights';
import { texts } from '../texts';
import { ReportLaborSlice } from './slice';

/**
 * Used for the registration and, through `typeof`, for the `State` type, so a slice added here
 * reaches both.
 */
const slices = [ReportLaborSlice];

/**
 * TypeScript merges interfaces of the same name, so this adds to the `State` and `Routes` that
 * other features declare.
 */
declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /**
       * `undefined` as the type says that the route takes no parameters; this holds for all routes
       * here.
       */
      ReportLabor: undefined;
      ReportProfit: undefined;
      CashFollow: undefined;
      CFThuChi: undefined;
      CFSoDu: undefined;
      CFBank: undefined;
      CFDuChi: undefined;
      CFKHNo: undefined;
      LaborManager: undefined;
      LMVolatility: undefined;
      LMTimekeeping: undefined;
      LMTimeWorkK8: undefined;
    }
  }
}

/** What the company earns and owes, and how its people work. */
export const finance: Feature = {
  key: 'report/finance',
  slices,
  routes: {
    // Each loader imports its screen when called, so registering the feature doesn't load the
    // screens. The keys must match the names in `Routes`.
    ReportLabor: () => import('./screens/ReportLabor'),
    ReportProfit: () => import('./screens/ReportProfit'),
    CashFollow: () => import('./screens/CashFollow'),
    // This route and the four after it have no item in the menu below, so they are reached by
    // navigating to their names.
    CFThuChi: () => import('./screens/CFThuChi'),
    CFSoDu: () => import('./screens/CFSoDu'),
    CFBank: () => import('./screens/CFBank'),
    CFDuChi: () => import('./screens/CFDuChi'),
    CFKHNo: () => import('./screens/CFKHNo'),
    LaborManager: () => import('./screens/LaborManager'),
    // Like the two after it, left out of the menu below, where only `LaborManager` stands for this
    // group.
    LMVolatility: () => import('./screens/LMVolatility'),
    LMTimekeeping: () => import('./screens/LMTimekeeping'),
    LMTimeWorkK8: () => import('./screens/LMTimeWorkK8'),
  },
  menus: {
    Report: [
      {
        place: 6,
        label: texts.nangsuatLD,
        iconSet: 'fa',
        iconName: 'area-chart',
        screen: 'ReportLabor',
        visible: hasRight(rights.productivity),
      },
      {
        place: 7,
        label: texts.loiNhuanTruocThue,
        iconSet: 'fa',
        iconName: 'pie-chart',
        screen: 'ReportProfit',
        visible: hasRight(rights.profit),
      },
      {
        place: 8,
        label: texts.cashFollow,
        iconSet: 'fa5',
        iconName: 'money-bill-wave',
        screen: 'CashFollow',
        visible: hasRight(rights.cash),
      },
      {
        place: 9,
        label: texts.laborManager,
        iconSet: 'fa5',
        iconName: 'users',
        screen: 'LaborManager',
        visible: hasRight(rights.people),
      },
    ],
  },
};
