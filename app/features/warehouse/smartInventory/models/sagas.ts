import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ModelManagerSlice } from './slice';

const PAGE = 50;

export const ModelManagerSagas: WatcherList = [
  latest(
    actions.getListModelStart,
    sliceWorker(ModelManagerSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.ModelManagerReducer.listModel);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.receivedDataModelManagerSuccess({
          listModel: appendPage(held, data.result, loadMore, model => model.modelNo, PAGE),
        }),
      );
    }),
  ),
  send(
    actions.postModelStart,
    sliceWorker(
      ModelManagerSlice,
      handOver(({ param }) => services.postModel(param)),
    ),
  ),
  send(
    actions.putModelStart,
    sliceWorker(
      ModelManagerSlice,
      handOver(({ param }) => services.putModel(param)),
    ),
  ),
];
