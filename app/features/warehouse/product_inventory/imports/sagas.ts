import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ListProductSlice } from './slice';
import { heldAfter } from './update';

const PAGE = 50;

export const ListProductSagas: WatcherList = [
  latest(
    actions.getListMaHang,
    sliceWorker(ListProductSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.ListProductReducer.listNhapKho);
      const { data } = yield* call(services.getImports, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.getDataSuccess({
          listNhapKho: appendPage(held, data.result, loadMore, row => row.id_NhapKho, PAGE),
          listChiNhanh: data.chiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getMaHangDetail,
    sliceWorker(ListProductSlice, function* ({ param }) {
      const { data } = yield* call(services.getImport, param);
      const { result: nhapKho, listMauCo, listCarton, listViTri } = data;
      yield* put(actions.getDataSuccess({ nhapKho, listMauCo, listCarton, listViTri }));
    }),
  ),
  send(
    actions.putMaHangDetail,
    sliceWorker(ListProductSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.putImport, param);
      const held = yield* select(state => state.ListProductReducer.nhapKho);
      // Where it can't be read again, the next change still starts from this one.
      if (held.id_NhapKho === param.id_NhapKho) yield* put(actions.getDataSuccess(heldAfter(held, param)));
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.getDataCreateProduct,
    sliceWorker(
      ListProductSlice,
      handOver(({ param }) => services.getPlan(param)),
    ),
  ),
  send(
    actions.postDataCreateProduct,
    sliceWorker(
      ListProductSlice,
      handOver(({ param }) => services.postImport(param)),
    ),
  ),
];
