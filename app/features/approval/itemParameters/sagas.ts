import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ItemParametersSlice } from './slice';

const PAGE = 30;

export const ItemParametersSagas: WatcherList = [
  latest(
    actions.getListThongSoMaHang,
    sliceWorker(ItemParametersSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.ThongSo_MaHang_Reducer.listMaHang);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listMaHang = appendPage(held, data.result, loadMore, item => item.maHang, PAGE);
      yield* put(actions.thongSoMaHangReceivedDataSuccess({ listMaHang }));
    }),
  ),
  latest(
    actions.getThongSoMaHangDetail,
    sliceWorker(ItemParametersSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(services.getDetail, param);
      answer(onSuccess, data.result);
      yield* put(actions.thongSoMaHangReceivedDataSuccess({ maHangDetail: data.result }));
    }),
  ),
  send(
    actions.putThongSoMaHang,
    sliceWorker(
      ItemParametersSlice,
      handOver(({ param }) => services.save(param)),
    ),
  ),
];
