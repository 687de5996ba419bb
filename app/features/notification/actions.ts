/*
 * Creates the actions of the notification feature, some taken from its slice and the others built
 * on the type constants that its sagas and slice listen for.
 */
import type { AppAction } from '@/store/createReducer';

import { NotificationSlice } from './slice';
import * as T from './types';

export const {
  requestingNotificationStart,
  requestingNotificationStop,
  updateNotificationState,
  showNotificationError,
  dismissNotificationMessage,
} = NotificationSlice.actions;

export const registerID = (): AppAction => ({ type: T.NOTIFICATION_REGISTER_ID });
export const deRegisterID = (): AppAction => ({ type: T.NOTIFICATION_DEREGISTER_ID });
/**
 * Has two listeners: the slice stores the number, and a saga puts it on the app icon.
 */
export const updateBadgeNumber = (badge: number) => ({
  type: T.NOTIFICATION_UPDATE_BADGE,
  payload: { badge },
});

/**
 * Without an argument it asks for the list from its start.
 */
export const getListNotifications = (loadMore = false) => ({
  type: T.NOTIFICATION_GET_LIST_DATA,
  payload: { loadMore },
});
export const setReadOneNotification = (notificationId: number) => ({
  type: T.NOTIFICATION_SET_READ_ONE,
  payload: { notificationId },
});
export const setReadAllNotifications = (): AppAction => ({ type: T.NOTIFICATION_SET_READ_ALL });
