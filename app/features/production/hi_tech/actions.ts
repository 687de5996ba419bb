import { actionsOf } from '@/store/actions';

import type { LumOrder, LumOrderItem } from './types';

const action = actionsOf('hi_tech/lum/', async () => (await import('./sagas')).LumSagas);

export const loadOrders = action(
  'LUM_LOAD_ORDERS',
  (loai: number, page: number, onSuccess?: (orders: LumOrderItem[]) => void) => ({ loai, page, onSuccess }),
);

export const loadOrderDetail = action(
  'LUM_LOAD_ORDER_DETAIL',
  (id: number, onSuccess?: (order: LumOrder) => void) => ({ id, onSuccess }),
);
