import { featureSlice } from '@/store/featureSlice';

import { NOTIFICATION_UPDATE_BADGE } from './types';

export const NotificationSlice = featureSlice(
  'Notification',
  'app/features/notification/',
  'NOTIFICATION',
  { badge: 0 },
  { handlers: { [NOTIFICATION_UPDATE_BADGE]: (state, { payload }) => ({ ...state, badge: payload.badge }) } },
);
