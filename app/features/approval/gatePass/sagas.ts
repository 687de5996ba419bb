import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askGatePasses } from './requests';
import { GatePassSlice } from './slice';

export const GatePassSagas: WatcherList = [
  latest(
    actions.getListPhieuXuatRaCong,
    sliceWorker(GatePassSlice, function* ({ param, loadMore }) {
      const [listPhieuXuat, { listChiNhanh }] = yield* nextPage({
        held: state => state.Cat_RaCong_Reducer.listPhieuXuat,
        loadMore,
        ask: page => askGatePasses({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: pass => pass.id_PhieuXuat_RaCong,
      });
      yield* put(GatePassSlice.actions.updateGatePassState({ listPhieuXuat, listChiNhanh }));
    }),
  ),
];
