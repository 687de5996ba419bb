import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker, handOver } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';

export const LumSagas: WatcherList = [
  latest(actions.loadOrders, globalWorker(handOver(({ loai, page }) => services.getOrders({ loai, page })))),
  latest(actions.loadOrderDetail, globalWorker(handOver(({ id }) => services.getOrder(id)))),
];
