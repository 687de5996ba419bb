/*
 * Runs the hand-over actions. The list is read by a generator that merges a page into the slice,
 * while the other three pass `param` to a service and leave the answer to `handOver`. Reads are
 * registered with `latest`, writes with `send`.
 */
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { DeliverAndReceiveSlice } from './slice';

/**
 * Goes to `appendPage` only; the request doesn't carry it.
 */
const PAGE = 100;

export const DeliverAndReceiveSagas: WatcherList = [
  latest(
    actions.getListDeliverAndReciveProduct,
    sliceWorker(DeliverAndReceiveSlice, function* ({ param, loadMore }) {
      // Read before the call because the page to ask for is counted from it: with page 2 held,
      // `loadMore` asks for page 3, and a fresh read asks for page 1.
      const held = yield* select(state => state.DeliverAndReceiveReducer.listGiaoNhan);
      const { data } = yield* call(services.getHandOvers, { ...param, page: loadMore ? held.page + 1 : 1 });
      const { result, listChiNhanh, listBoPhan } = data;
      yield* put(
        actions.deliverAndReceiveGetDataSuccess({
          listGiaoNhan: appendPage(held, result, loadMore, undefined, PAGE),
          ...{ listChiNhanh, listBoPhan },
        }),
      );
    }),
  ),
  latest(
    actions.getDataCreateDeliverAndReceive,
    sliceWorker(
      DeliverAndReceiveSlice,
      handOver(({ param }) => services.getOpenPieces(param)),
    ),
  ),
  send(
    actions.postDataCreateDeliverAndReceive,
    sliceWorker(
      DeliverAndReceiveSlice,
      handOver(({ param }) => services.postHandOver(param)),
    ),
  ),
  send(
    actions.putDataDeliverAndReceive,
    sliceWorker(
      DeliverAndReceiveSlice,
      handOver(({ param }) => services.putHandOver(param)),
    ),
  ),
];
