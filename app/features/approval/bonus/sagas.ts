import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { BonusSlice } from './slice';

export const BonusSagas: WatcherList = [
  latest(
    actions.getCBCRewardData,
    sliceWorker(
      BonusSlice,
      handOver(({ ngay }) => services.getDay({ ngay })),
    ),
  ),
  latest(
    actions.getCBCRewardDataByID,
    sliceWorker(
      BonusSlice,
      handOver(({ ID_KhenThuong }) => services.getDay({ id: ID_KhenThuong })),
    ),
  ),
  send(
    actions.updateCBCRewardData,
    sliceWorker(BonusSlice, function* ({ id, trangThai, onSuccess }) {
      yield* call(services.update, id, trangThai);
      answer(onSuccess);
    }),
  ),
];
