import { asRecord, type NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ReferralSlice } from './slice';

const slices = [ReferralSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** The params are ignored: the screen always shows all referrals. */
      GT_NS: { data?: object } | undefined;
    }
  }
}

const referred: NotificationRule = {
  has: 'GTNS',
  route: 'GT_NS',
  params: ({ id }) => asRecord!({ id }, ''),
};

/** Employees refer people they know who are looking for work. */
export const referral: Feature = {
  key: 'survey/referral',
  slices,
  routes: { GT_NS: () => import('./screens/GT_NS') },
  functions: [{ name: 'Giới thiệu nhân sự', screen: 'GT_NS', image: 'iconReferral' }],
  notifications: { push: [{ ...referred, delay: 200 }], list: [{ ...referred, delay: 500 }] },
};
