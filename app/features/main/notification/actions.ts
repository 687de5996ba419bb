/*
 * Defines the notification actions: those of the slice, which change its state directly, and those
 * for the sagas, which are imported on demand.
 */
import { actionsOf } from '@/store/actions';

import { NotificationSlice } from './slice';
import * as T from './types';

const action = actionsOf(T.PREFIX, async () => (await import('./sagas')).NotificationSagas);

export const {
  requestingNotificationStart,
  requestingNotificationStop,
  updateNotificationState,
  showNotificationError,
  dismissNotificationMessage,
} = NotificationSlice.actions;

export const registerID = action('NOTIFICATION_REGISTER_ID');
export const deRegisterID = action('NOTIFICATION_DEREGISTER_ID');
export const updateBadgeNumber = action('NOTIFICATION_UPDATE_BADGE', (badge?: number | null) => ({ badge }));

/**
 * False starts again at page 1 and replaces the list; true asks for the page after those already
 * held.
 */
export const getListNotifications = action('NOTIFICATION_GET_LIST_DATA', (loadMore: boolean = false) => ({
  loadMore,
}));
export const setReadOneNotification = action('NOTIFICATION_SET_READ_ONE', (notificationId: number) => ({
  notificationId,
}));
export const setReadAllNotifications = action('NOTIFICATION_SET_READ_ALL');
