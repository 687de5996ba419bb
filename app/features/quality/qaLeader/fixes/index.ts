import type { Feature } from '@/features/manifest';

import type { InspectedItem, MonthItem, NotifiedFix, OpenedFix, TeamPeriod } from './types';

declare global {
  namespace App {
    interface Routes {
      /** `data` comes from the push message that opened the list. */
      QALeaderRepairList: { data?: NotifiedFix } | undefined;
      QALeaderRepairList_InEndLine: { data?: NotifiedFix } | undefined;
      QALeaderRepairList_KiemTra: { id_KiemTra: number };
      QALeaderRepairList_MaHang: { data: MonthItem };
      QALeaderRepairList_DanChuyen_IEL: { data: InspectedItem };
      QALeaderRepairReportPB_Date: { data: TeamPeriod };
      QALeaderRepairReportPB_Date_IEL: { data: TeamPeriod };
      QALeaderRepairDetail: OpenedFix;
      QALeaderRepairInEndLineDetail: OpenedFix;
    }
  }
}

/** What has to be mended after a check, and how it was. */
export const fixes: Feature = {
  key: 'quality/qaLeader/fixes',
  routes: {
    QALeaderRepairList: () => import('./screens/QALeaderRepairList'),
    QALeaderRepairList_InEndLine: () => import('./screens/QALeaderRepairList_InEndLine'),
    QALeaderRepairList_KiemTra: () => import('./screens/QALeaderRepairList_KiemTra'),
    QALeaderRepairList_MaHang: () => import('./screens/QALeaderRepairList_MaHang'),
    QALeaderRepairList_DanChuyen_IEL: () => import('./screens/QALeaderRepairList_DanChuyen_IEL'),
    QALeaderRepairReportPB_Date: () => import('./screens/QALeaderRepairReportPB_Date'),
    QALeaderRepairReportPB_Date_IEL: () => import('./screens/QALeaderRepairReportPB_Date_IEL'),
    QALeaderRepairDetail: () => import('./screens/QALeaderRepairDetail'),
    QALeaderRepairInEndLineDetail: () => import('./screens/QALeaderRepairInEndLineDetail'),
  },
};
