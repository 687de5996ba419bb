import { LUM_LOAD_ORDER_DETAIL, LUM_LOAD_ORDERS, type LumOrder, type LumOrderItem } from './types';

export interface OrdersRequest {
  loai: number;
  page: number;
  onSuccess?: (orders: LumOrderItem[]) => void;
}
export const loadOrders = (loai: number, page: number, onSuccess?: OrdersRequest['onSuccess']) => ({
  type: LUM_LOAD_ORDERS,
  payload: { loai, page, onSuccess },
});

export interface DetailRequest {
  id: number;
  onSuccess?: (order: LumOrder) => void;
}
export const loadOrderDetail = (id: number, onSuccess?: DetailRequest['onSuccess']) => ({
  type: LUM_LOAD_ORDER_DETAIL,
  payload: { id, onSuccess },
});
