import { asRecord, type NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ReferralSlice } from './slice';

const slices = [ReferralSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Whatever leads here, all referrals are shown. */
      GT_NS: { data?: object } | undefined;
    }
  }
}

const referred: NotificationRule = {
  has: 'GTNS',
  route: 'GT_NS',
  params: ({ id }) => asRecord!({ id }, ''),
};

/** Colleagues enter whom they know without a job. */
export const referral: Feature = {
  key: 'survey/referral',
  slices,
  routes: { GT_NS: () => import('./screens/GT_NS') },
  functions: [{ name: 'Giới thiệu nhân sự', screen: 'GT_NS', image: 'iconReferral' }],
  notifications: { push: [{ ...referred, delay: 200 }], list: [{ ...referred, delay: 500 }] },
};
