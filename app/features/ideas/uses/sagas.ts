import { call, put, select } from '@/store/effects';
import { transitions, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { confirm } from './requests';
import { withDecision } from './rules';
import { IdeasSubscriptionSlice } from './slice';

const { updateIdeasSUBState } = IdeasSubscriptionSlice.actions;

export const UseSagas: WatcherList = [
  transitions(
    actions.onConfirmSubscription,
    sliceWorker(IdeasSubscriptionSlice, function* ({ data: confirmed }) {
      const { results } = (yield* call(confirm, confirmed)).data;
      const { data } = yield* select(state => state.IdeasSubscriptionReducer);
      yield* put(updateIdeasSUBState({ data: { ...data, results: withDecision(data.results, results) } }));
    }),
    'same',
    ({ data }) => data.idYTuong_DangKySuDung,
  ),
];
