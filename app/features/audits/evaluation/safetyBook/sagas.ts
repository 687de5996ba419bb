import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { wordsOf } from './permissions';
import * as services from './services';
import { SafetyBookSlice, updateSafetyBookState } from './slice';

export const SafetyBookSagas: WatcherList = [
  latest(
    actions.onGetPermission,
    sliceWorker(SafetyBookSlice, function* () {
      const { data } = yield* call(services.getPermission);
      yield* put(updateSafetyBookState({ permissions: wordsOf(data) }));
    }),
  ),
  latest(
    actions.onGetListReport,
    sliceWorker(SafetyBookSlice, function* ({ query, loadMore }) {
      const [report] = yield* nextPage({
        held: state => state.SafetyBookReducer.report,
        loadMore,
        ask: page => services.getReport(query, page),
        rowsOf: ({ results }) => results,
        idOf: ({ id_KiemTra }) => id_KiemTra,
      });
      yield* put(updateSafetyBookState({ report }));
    }),
  ),
];
