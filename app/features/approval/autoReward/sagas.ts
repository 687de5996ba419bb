import { call, put, select } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askRun, askRuns } from './requests';
import { withTicksSince } from './runs';
import { AutoRewardSlice } from './slice';

const { updateAutoRewardState } = AutoRewardSlice.actions;

export const AutoRewardSagas: WatcherList = [
  latest(
    actions.getListKhenThuongTuDong,
    sliceWorker(AutoRewardSlice, function* ({ param, loadMore }) {
      const [listKhenThuong] = yield* nextPage({
        held: state => state.KhenThuong_TuDong_Reducer.listKhenThuong,
        loadMore,
        ask: page => askRuns({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: run => run.id_Kttd,
      });
      yield* put(updateAutoRewardState({ listKhenThuong }));
    }),
  ),
  latest(
    actions.getKhenThuongTuDongDetail,
    sliceWorker(AutoRewardSlice, function* ({ param }) {
      const { data } = yield* call(askRun, param);
      const { result, listCaNhan, listPhongBan, listDonVi } = data;
      const asRead = result && { ...param, ...result, listCaNhan, listPhongBan, listDonVi };
      const held = yield* select(state => state.KhenThuong_TuDong_Reducer);
      const khenThuongDetail = asRead && withTicksSince(asRead, held.asRead, held.khenThuongDetail);
      yield* put(updateAutoRewardState({ khenThuongDetail, asRead }));
    }),
  ),
];
