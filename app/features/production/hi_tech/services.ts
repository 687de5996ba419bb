import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { LumOrder, LumOrderItem } from './types';

const Endpoints = {
  LUM_ORDERS: main('lum/orders'),
  LUM_ORDER_DETAIL: main('lum/orders/{id}'),
};

export const getOrders = (query: { loai: number; page: number }) =>
  request<LumOrderItem[]>(Endpoints.LUM_ORDERS, 'get', query);

export const getOrder = (id: number) => request<LumOrder>(fillUrl(Endpoints.LUM_ORDER_DETAIL, { id }));
