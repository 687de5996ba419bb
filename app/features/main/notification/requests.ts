import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { notificationItem } from './types';

const NOTIFICATIONS = main('notifications');

/** The badge has the number of those the user hasn't read. */
export const getPage = (page: number) =>
  told({ badgeNumber: 0, results: [notificationItem] }, request(NOTIFICATIONS, 'get', { page }));

export const readOne = (id: number) =>
  told({ badgeNumber: 0 }, request(fillUrl(`${NOTIFICATIONS}/{id}/read`, { id }), 'put'));

export const readAll = () => request(`${NOTIFICATIONS}/read-all`, 'put');
