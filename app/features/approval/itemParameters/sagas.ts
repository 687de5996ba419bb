import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ItemParametersSlice } from './slice';
import * as T from './types';

const PAGE = 30;

const getListThongSoMaHang = sliceWorker<typeof actions.getListThongSoMaHang>(
  ItemParametersSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.ThongSo_MaHang_Reducer.listMaHang);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    const listMaHang = appendPage(held, data.result, loadMore, item => item.maHang, PAGE);
    yield* put(actions.thongSoMaHangReceivedDataSuccess({ listMaHang }));
  },
);

const getThongSoMaHangDetail = sliceWorker<typeof actions.getThongSoMaHangDetail>(
  ItemParametersSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.getDetail, param);
    answer(onSuccess, data.result);
    yield* put(actions.thongSoMaHangReceivedDataSuccess({ maHangDetail: data.result }));
  },
);

const putThongSoMaHang = sliceWorker<typeof actions.putThongSoMaHang>(
  ItemParametersSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.save, param);
    answer(onSuccess, data);
  },
);

export const ItemParametersSagas: WatcherList = [
  latest(T.GET_LIST_THONG_SO_MA_HANG, getListThongSoMaHang),
  latest(T.GET_THONG_SO_MA_HANG_DETAIL, getThongSoMaHangDetail),
  first(T.PUT_THONG_SO_MA_HANG, putThongSoMaHang),
];
