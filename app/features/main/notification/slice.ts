/*
 * Holds the notifications with their paging state and the unread badge. Its own handler replaces
 * only the badge, so the list keeps its identity.
 */
import { featureSlice } from '@/store/featureSlice';

import { type NotificationItem, PREFIX } from './types';

export const NotificationSlice = featureSlice(
  'Notification',
  {
    badge: 0,
    notifications: [] as NotificationItem[],
    page: 0,
    next: true,
    pageSize: undefined as number | undefined,
    requestKey: '',
  },
  {
    handlers: {
      [`${PREFIX}NOTIFICATION_UPDATE_BADGE`]: (state, { payload }) => ({ ...state, badge: payload.badge }),
    },
  },
);
