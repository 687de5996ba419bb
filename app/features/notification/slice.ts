/*
 * Holds the notification list and the badge number; a badge action replaces the number and leaves
 * the list and its paging alone.
 */
import { featureSlice } from '@/store/featureSlice';

import { NOTIFICATION_UPDATE_BADGE, type NotificationItem } from './types';

export const NotificationSlice = featureSlice(
  'Notification',
  'app/features/notification/',
  'NOTIFICATION',
  { badge: 0, notifications: [] as NotificationItem[], page: 0, next: true },
  { handlers: { [NOTIFICATION_UPDATE_BADGE]: (state, { payload }) => ({ ...state, badge: payload.badge }) } },
);
