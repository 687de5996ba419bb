import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, send, type WatcherList } from '@/store/watchers';
import { asideWorker, sliceWorker } from '@/store/workers';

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
  // Whoever walks from area to area isn't held up by the one before.
  send(
    actions.onUpdateDetail_Status,
    asideWorker(SafetyBookSlice, function* ({ item, ketQua }) {
      yield* call(services.updateStatus, item, ketQua);
    }),
    ({ item }) => item.id_ChiTiet,
  ),
  send(
    actions.onUpdateDetail_Image,
    asideWorker(SafetyBookSlice, function* ({ item, photo }) {
      yield* call(services.updateImage, item, photo);
    }),
    ({ item }) => item.id_ChiTiet,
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
