import { call, put, select } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, sets, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askImport, askImports, putImport } from './requests';
import { ListProductSlice } from './slice';
import { heldAfter } from './update';

const { updateListProductState } = ListProductSlice.actions;

export const ListProductSagas: WatcherList = [
  latest(
    actions.getListMaHang,
    sliceWorker(ListProductSlice, function* ({ query, loadMore }) {
      const [listNhapKho, { chiNhanh: listChiNhanh }] = yield* nextPage({
        held: state => state.ListProductReducer.listNhapKho,
        loadMore,
        ask: page => askImports({ ...query, page }),
        rowsOf: ({ result }) => result,
        idOf: ({ id_NhapKho }) => id_NhapKho,
      });
      yield* put(updateListProductState({ listNhapKho, listChiNhanh }));
    }),
  ),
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
    sliceWorker(ListProductSlice, function* ({ update, onSuccess }) {
      const { data } = yield* call(putImport, update);
      const held = yield* select(state => state.ListProductReducer.nhapKho);
      // Where it can't be read again, the next change still starts from this one.
      if (held.id_NhapKho === update.id_NhapKho) yield* put(updateListProductState(heldAfter(held, update)));
      answer(onSuccess, data);
    }),
  ),
];
