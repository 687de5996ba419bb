import type { Feature } from '@/features/manifest';

import type { ListedChecks, OpenedCheck } from './types';

declare global {
  namespace App {
    interface Routes {
      QALeader: undefined;
      QALeader_List: { data?: ListedChecks };
      QALeaderDetail: { data: OpenedCheck };
    }
  }
}

/** QA leaders check the sewing teams hour by hour. */
export const checks: Feature = {
  key: 'quality/qaLeader/checks',
  records: { QALeaderDetail: ({ data }) => data.id_KiemTra },
  routes: {
    QALeader: () => import('./screens/QALeader'),
    QALeader_List: () => import('./screens/QALeader_List'),
    QALeaderDetail: () => import('./screens/QALeaderDetail'),
  },
};
