/*
 * Makes the requests of the notification centre: fetching a page, marking one entry as read and
 * marking all. The first two are typed to answer with the unread count as well.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { NotificationItem } from './types';

export const Endpoints = {
  NOTIFICATIONS_LIST: main('notifications'),
  NOTIFICATION_READ: main('notifications/{id}/read'),
  NOTIFICATIONS_READ_ALL: main('notifications/read-all'),
};

/** How many the user hasn't read. */
interface Unread {
  badgeNumber: number;
}

export const getPage = (page: number) =>
  request<Unread & { results: NotificationItem[] }>(Endpoints.NOTIFICATIONS_LIST, 'get', { page });

export const readOne = (id: number) => request<Unread>(fillUrl(Endpoints.NOTIFICATION_READ, { id }), 'put');

/**
 * Declares no response type, so callers have no count to take from it.
 */
export const readAll = () => request(Endpoints.NOTIFICATIONS_READ_ALL, 'put');
