import { call, put, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { readRun } from './requests';
import { withTicksSince } from './runs';
import { AutoRewardSlice } from './slice';

export const AutoRewardSagas: WatcherList = [
  latest(
    actions.getKhenThuongTuDongDetail,
    sliceWorker(AutoRewardSlice, function* ({ param }) {
      const asRead = yield* call(readRun, param);
      const held = yield* select(state => state.KhenThuong_TuDong_Reducer);
      const khenThuongDetail = asRead && withTicksSince(asRead, held.asRead, held.khenThuongDetail);
      yield* put(AutoRewardSlice.update({ khenThuongDetail, asRead }));
    }),
  ),
];
