import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { GatePassSlice } from './slice';
import * as T from './types';

const PAGE = 50;

const getListPhieuXuatRaCong = sliceWorker<typeof actions.getListPhieuXuatRaCong>(
  GatePassSlice,
  function* ({ param, loadMore }) {
    const held = yield* select(state => state.Cat_RaCong_Reducer.listPhieuXuat);
    const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
    yield* put(
      actions.catPhieuXuatRaCongReceivedDataSuccess({
        listPhieuXuat: appendPage(held, data.result, loadMore, pass => pass.id_PhieuXuat_RaCong, PAGE),
        listChiNhanh: data.listChiNhanh,
      }),
    );
  },
);

const getPhieuXuatRaCongDetail = sliceWorker<typeof actions.getPhieuXuatRaCongDetail>(
  GatePassSlice,
  function* ({ param }) {
    const { data } = yield* call(services.getDetail, param);
    const { result: phieuXuat, listPhieuXuat_ChiTiet } = data;
    yield* put(actions.catPhieuXuatRaCongReceivedDataSuccess({ phieuXuat, listPhieuXuat_ChiTiet }));
  },
);

const putPhieuXuatRaCongDetail = sliceWorker<typeof actions.putPhieuXuatRaCongDetail>(
  GatePassSlice,
  function* ({ param, onSuccess }) {
    const { data } = yield* call(services.putDetail, param);
    answer(onSuccess, data);
  },
);

export const GatePassSagas: WatcherList = [
  latest(T.GET_LIST_PHIEU_XUAT_RA_CONG, getListPhieuXuatRaCong),
  latest(T.GET_PHIEU_XUAT_RA_CONG_DETAIL, getPhieuXuatRaCongDetail),
  first(T.PUT_PHIEU_XUAT_RA_CONG_DETAIL, putPhieuXuatRaCongDetail),
];
