import { call } from '@/store/effects';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { BonusSlice } from './slice';
import * as T from './types';

const getData = sliceWorker<typeof actions.getCBCRewardData>(BonusSlice, function* ({ ngay, onSuccess }) {
  const { data } = yield* call(services.getDay, { ngay });
  answer(onSuccess, data);
});

const getDataByID = sliceWorker<typeof actions.getCBCRewardDataByID>(
  BonusSlice,
  function* ({ ID_KhenThuong, onSuccess }) {
    const { data } = yield* call(services.getDay, { id: ID_KhenThuong });
    answer(onSuccess, data);
  },
);

const update = sliceWorker<typeof actions.updateCBCRewardData>(
  BonusSlice,
  function* ({ id, trangThai, onSuccess }) {
    yield* call(services.update, id, trangThai);
    answer(onSuccess);
  },
);

export const BonusSagas: WatcherList = [
  latest(T.REWARD_DSSX_GET_DATA, getData),
  latest(T.REWARD_DSSX_GET_DATA_BY_ID, getDataByID),
  first(T.REWARD_DSSX_UPDATE_DATA, update),
];
