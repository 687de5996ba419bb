import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { wordsOf } from './permissions';
import { askPermission } from './requests';
import { SafetyBookSlice, updateSafetyBookState } from './slice';

export const SafetyBookSagas: WatcherList = [
  latest(
    actions.onGetPermission,
    sliceWorker(SafetyBookSlice, function* () {
      const { data } = yield* call(askPermission);
      yield* put(updateSafetyBookState({ permissions: wordsOf(data) }));
    }),
  ),
];
