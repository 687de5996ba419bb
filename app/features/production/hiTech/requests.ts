import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { lumOrder, lumOrderItem } from './types';

const { reads } = requestsOf('hi_tech/lum/');

export const loadOrders = reads('LUM_LOAD_ORDERS', (loai: number, page: number) =>
  responseAs([lumOrderItem], request(Endpoints.LUM_ORDERS, 'get', { loai, page })),
);

export const loadOrderDetail = reads('LUM_LOAD_ORDER_DETAIL', (id: number) =>
  responseAs(lumOrder, request(fillUrl(Endpoints.LUM_ORDER_DETAIL, { id }))),
);
