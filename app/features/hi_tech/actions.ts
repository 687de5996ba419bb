import { LUM_LOAD_ORDER_DETAIL, LUM_LOAD_ORDERS, type LumOrder, type LumOrderItem } from './types';

export const loadOrders = (loai: number, page: number, onSuccess?: (orders: LumOrderItem[]) => void) => ({
  type: LUM_LOAD_ORDERS,
  payload: { loai, page, onSuccess },
});

export const loadOrderDetail = (id: number, onSuccess?: (order: LumOrder) => void) => ({
  type: LUM_LOAD_ORDER_DETAIL,
  payload: { id, onSuccess },
});
