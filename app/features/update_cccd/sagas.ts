import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { UpdateCCCDSlice, updateUpdateCCCDState } from './slice';

export const UpdateCCCDSagas: WatcherList = [
  latest(
    actions.onCheckQr,
    sliceWorker(UpdateCCCDSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.check, data);
      answer(onSuccess, reply.data.results ?? {});
    }),
  ),
  send(
    actions.updateCCCD,
    sliceWorker(UpdateCCCDSlice, function* ({ data, onSuccess }) {
      yield* call(services.update, data);
      answer(onSuccess);
    }),
  ),
  latest(
    actions.getHistory,
    sliceWorker(UpdateCCCDSlice, function* ({ loadMore }) {
      const { data_history: held } = yield* select(state => state.UpdateCCCDReducer);
      const reply = yield* call(services.getHistory, { page: loadMore ? held.page + 1 : 1 });
      // One person can have updated a card several times.
      const data_history = appendPage(
        held,
        reply.data.results,
        loadMore,
        ({ idNhanSu, createdAt }) => `${idNhanSu} ${createdAt}`,
      );
      yield* put(updateUpdateCCCDState({ data_history }));
    }),
  ),
  latest(
    actions.onGetHistoryDetail,
    sliceWorker(UpdateCCCDSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.getDetail, data.idNhanSu);
      answer(onSuccess, reply.data.results);
    }),
  ),
];
