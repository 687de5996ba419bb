/*
 * Declares the routes of the report screens with their params, and maps each route to a function
 * that imports its screen. A screen's module is therefore asked for when its function is called,
 * not when this feature is registered.
 */
import type { Feature } from '@/features/manifest';

import type { ChosenUnit, QALeaderReportParams } from './types';

/**
 * Merges these names into the app-wide App.Routes; `declare global` needs a module around it,
 * which the imports and exports provide.
 */
declare global {
  namespace App {
    interface Routes {
      /**
       * `undefined` marks a screen that takes no params.
       */
      QALeaderReport: undefined;
      QALeaderReportDetail: { data: QALeaderReportParams; tenPhongBan: string };
      QALeaderRepairReport: undefined;
      QALeaderRepairReport_v2: undefined;
      QALeaderRepairReport_v2_IEL: undefined;
      QALeaderRepairReportDVPB: ChosenUnit;
      QALeaderRepairReportDVPB_IEL: ChosenUnit;
      QALeaderRP_QA_IEL: undefined;
    }
  }
}

/** How many checks there were, and where errors pile up. */
export const reports: Feature = {
  key: 'quality/qaLeader/reports',
  routes: {
    QALeaderReport: () => import('./screens/QALeaderReport'),
    QALeaderReportDetail: () => import('./screens/QALeaderReportDetail'),
    QALeaderRepairReport: () => import('./screens/QALeaderRepairReport'),
    QALeaderRepairReport_v2: () => import('./screens/QALeaderRepairReport_v2'),
    QALeaderRepairReport_v2_IEL: () => import('./screens/QALeaderRepairReport_v2_IEL'),
    QALeaderRepairReportDVPB: () => import('./screens/QALeaderRepairReportDVPB'),
    QALeaderRepairReportDVPB_IEL: () => import('./screens/QALeaderRepairReportDVPB_IEL'),
    QALeaderRP_QA_IEL: () => import('./screens/QALeaderRP_QA_IEL'),
  },
};
