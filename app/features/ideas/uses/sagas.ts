import { call, put, select } from '@/store/effects';
import { latest, steps, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { readPage } from '../readPage';
import * as actions from './actions';
import { idOf, withDecision } from './rules';
import * as services from './services';
import { IdeasSubscriptionSlice } from './slice';

const { updateIdeasSUBState } = IdeasSubscriptionSlice.actions;

export const UseSagas: WatcherList = [
  latest(
    actions.getListIdeasSubscription,
    readPage({
      slice: IdeasSubscriptionSlice,
      held: state => state.IdeasSubscriptionReducer.data,
      write: data => updateIdeasSUBState({ data }),
      ask: services.getList,
      idOf,
    }),
  ),
  steps(
    actions.onConfirmSubscription,
    sliceWorker(IdeasSubscriptionSlice, function* ({ data: confirmed }) {
      const { results } = (yield* call(services.confirm, confirmed)).data;
      const { data } = yield* select(state => state.IdeasSubscriptionReducer);
      yield* put(updateIdeasSUBState({ data: { ...data, results: withDecision(data.results, results) } }));
    }),
    ({ data }) => data.idYTuong_DangKySuDung,
  ),
];
