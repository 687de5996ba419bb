import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { asRecord, type NotificationRule } from '../notification/rules';
import { canViewQALeader } from './permissions';
import { QALeaderSlice } from './slice';
import { texts } from './texts';

const slices = { QALeaderReducer: QALeaderSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      QALeader: typeof texts;
    }
    interface Routes {
      QALeaderDetail: ToCome;
      QALeaderMenu: ToCome;
      QALeaderRepairList: ToCome;
      QALeaderRepairList_InEndLine: ToCome;
    }
  }
}

const rules: NotificationRule[] = [
  {
    has: 'QAL_ADD',
    // A check that names its errors is opened for their repair.
    route: ({ data }) =>
      JSON.stringify(data).includes('isShowChiTietLoiChinh') ? 'QALeaderRepairList' : 'QALeaderDetail',
    params: asRecord,
    delay: 500,
  },
  { has: 'QAL_INENDLINE_ADD', route: 'QALeaderRepairList_InEndLine', params: asRecord, delay: 500 },
];

/** What the inspection of the sewing lines shares with the QA leaders' checks: causes, solutions and who hears of them. */
export const qaLeader: Feature = {
  key: 'qa_leader',
  slices,
  texts: { QALeader: texts },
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
