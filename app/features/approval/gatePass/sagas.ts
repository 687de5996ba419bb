import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { GatePassSlice } from './slice';

const PAGE = 50;

export const GatePassSagas: WatcherList = [
  latest(
    actions.getListPhieuXuatRaCong,
    sliceWorker(GatePassSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.Cat_RaCong_Reducer.listPhieuXuat);
      const { data } = yield* call(services.getList, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.catPhieuXuatRaCongReceivedDataSuccess({
          listPhieuXuat: appendPage(held, data.result, loadMore, pass => pass.id_PhieuXuat_RaCong, PAGE),
          listChiNhanh: data.listChiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getPhieuXuatRaCongDetail,
    sliceWorker(GatePassSlice, function* ({ param }) {
      const { data } = yield* call(services.getDetail, param);
      const { result: phieuXuat, listPhieuXuat_ChiTiet } = data;
      yield* put(actions.catPhieuXuatRaCongReceivedDataSuccess({ phieuXuat, listPhieuXuat_ChiTiet }));
    }),
  ),
  send(
    actions.putPhieuXuatRaCongDetail,
    sliceWorker(
      GatePassSlice,
      handOver(({ param }) => services.putDetail(param)),
    ),
  ),
];
