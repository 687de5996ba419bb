import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { loadPermissions } from './actions';
import { askPermissions } from './requests';
import { EvaluationSlice } from './slice';

export const EvaluationSagas: WatcherList = [
  latest(
    loadPermissions,
    sliceWorker(EvaluationSlice, function* () {
      const { data: permissions } = yield* call(askPermissions);
      yield* put(EvaluationSlice.actions.updateEvaluationState({ permissions }));
    }),
  ),
];
