/*
 * Sends the requests for reading the notification list and marking entries as read.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

import { notificationItem } from './types';

/** `badgeNumber` is the number of unread notifications. */
export const getPage = (page: number) =>
  responseAs(
    { badgeNumber: 0, results: [notificationItem] },
    request(Endpoints.NOTIFICATIONS_LIST, 'get', { page }),
  );

/**
 * The reply carries the new unread count, so the badge needn't be worked out from the entries
 * held.
 */
export const readOne = (id: number) =>
  responseAs({ badgeNumber: 0 }, request(fillUrl(Endpoints.NOTIFICATION_READ, { id }), 'put'));

/**
 * Declares no reply shape, unlike the two above, so no count is read here.
 */
export const readAll = () => request(Endpoints.NOTIFICATIONS_READ_ALL, 'put');
