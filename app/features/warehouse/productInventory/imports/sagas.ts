import { call, put, select } from '@/store/effects';
import { latest, sets, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askImport, putImport } from './requests';
import { ListProductSlice } from './slice';
import { heldAfter, updateOf, withNewest } from './update';

const { updateListProductState } = ListProductSlice.actions;

export const ListProductSagas: WatcherList = [
  latest(
    actions.getMaHangDetail,
    sliceWorker(ListProductSlice, function* ({ query }) {
      const { data } = yield* call(askImport, query);
      const { result: nhapKho, listMauCo, listCarton, listViTri } = data;
      yield* put(updateListProductState({ nhapKho, listMauCo, listCarton, listViTri }));
    }),
  ),
  sets(
    actions.putMaHangDetail,
    sliceWorker(ListProductSlice, function* ({ known, update, onSuccess }) {
      const { result, ...newest } = (yield* call(askImport, { id_NhapKho: update.id_NhapKho })).data;
      const sent = withNewest(updateOf(result, newest), known, update);
      const { data } = yield* call(putImport, sent);
      const held = yield* select(state => state.ListProductReducer.nhapKho);
      // Where it can't be read again, the next change still starts from this one.
      if (held.id_NhapKho === update.id_NhapKho) yield* put(updateListProductState(heldAfter(held, sent)));
      answer(onSuccess, data);
    }),
  ),
];
