import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { BonusSlice } from './slice';

export const BonusSagas: WatcherList = [
  latest(
    actions.getCBCRewardData,
    sliceWorker(BonusSlice, function* ({ ngay, onSuccess }) {
      const { data } = yield* call(services.getDay, { ngay });
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.getCBCRewardDataByID,
    sliceWorker(BonusSlice, function* ({ ID_KhenThuong, onSuccess }) {
      const { data } = yield* call(services.getDay, { id: ID_KhenThuong });
      answer(onSuccess, data);
    }),
  ),
  send(
    actions.updateCBCRewardData,
    sliceWorker(BonusSlice, function* ({ id, trangThai, onSuccess }) {
      yield* call(services.update, id, trangThai);
      answer(onSuccess);
    }),
  ),
];
