/*
 * Pairs each transfer action with its service call, the read under `latest` and the write under
 * `send`; the services get `param` alone, without the callback.
 */
import { latest, send, type WatcherList } from '@/store/watchers';
import { globalWorker, handOver } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';

export const ConvertProductSagas: WatcherList = [
  latest(
    actions.getDataCreateConvertProduct,
    globalWorker(handOver(({ param }) => services.getTransfer(param))),
  ),
  send(
    actions.putDataCreateConvertProduct,
    globalWorker(handOver(({ param }) => services.putTransfer(param))),
  ),
];
