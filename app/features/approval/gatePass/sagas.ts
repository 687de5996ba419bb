import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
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
      const [listPhieuXuat, { listChiNhanh }] = yield* nextPage({
        held: state => state.Cat_RaCong_Reducer.listPhieuXuat,
        loadMore,
        ask: page => services.getList({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: pass => pass.id_PhieuXuat_RaCong,
        pageSize: PAGE,
      });
      yield* put(actions.catPhieuXuatRaCongReceivedDataSuccess({ listPhieuXuat, listChiNhanh }));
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
