import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, globalWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { LUM_LOAD_ORDER_DETAIL, LUM_LOAD_ORDERS } from './types';

const loadOrders = globalWorker<typeof actions.loadOrders>(function* ({ loai, page, onSuccess }) {
  const { data } = yield* call(services.getOrders, { loai, page });
  answer(onSuccess, data);
});

const getDetail = globalWorker<typeof actions.loadOrderDetail>(function* ({ id, onSuccess }) {
  const { data } = yield* call(services.getOrder, id);
  answer(onSuccess, data);
});

export const LumSagas: WatcherList = [
  latest(LUM_LOAD_ORDERS, loadOrders),
  latest(LUM_LOAD_ORDER_DETAIL, getDetail),
];
