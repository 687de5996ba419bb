import type { SlicesState } from '@/store/createReducer';

import { asRecord, type NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { checks } from './checks';
import { fixes } from './fixes';
import { canViewQALeader } from './permissions';
import { reports } from './reports';
import { QALeaderSlice } from './slice';
import { texts } from './texts';

const slices = [QALeaderSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      QALeader: typeof texts;
    }
    interface Routes {
      QALeaderMenu: undefined;
    }
  }
}

const rules: NotificationRule[] = [
  {
    has: 'QAL_ADD',
    // If the message names main errors, it opens the list of repairs instead of the check.
    route: ({ data }) =>
      JSON.stringify(data).includes('isShowChiTietLoiChinh') ? 'QALeaderRepairList' : 'QALeaderDetail',
    params: asRecord,
    delay: 500,
  },
  { has: 'QAL_INENDLINE_ADD', route: 'QALeaderRepairList_InEndLine', params: asRecord, delay: 500 },
];

/** The way in, and what all of it shares: also with the inspection of the sewing lines. */
const shared: Feature = {
  key: 'quality/qaLeader',
  slices,
  texts: { QALeader: texts },
  routes: { QALeaderMenu: () => import('./screens/QALeaderMenu') },
  menus: {
    QualityHome: [
      {
        place: 5,
        label: texts.title,
        iconSet: 'fa5',
        iconName: 'sun',
        screen: 'QALeaderMenu',
        visible: canViewQALeader,
      },
    ],
  },
  notifications: { push: rules, list: rules },
};

/** QA leaders check the sewing teams, and errors are followed until they are mended. */
export const qaLeader: Feature[] = [shared, checks, reports, fixes];
