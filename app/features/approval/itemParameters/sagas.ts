import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askItems } from './requests';
import { ItemParametersSlice } from './slice';

export const ItemParametersSagas: WatcherList = [
  latest(
    actions.getListThongSoMaHang,
    sliceWorker(ItemParametersSlice, function* ({ param, loadMore }) {
      const [listMaHang] = yield* nextPage({
        held: state => state.ThongSo_MaHang_Reducer.listMaHang,
        loadMore,
        ask: page => askItems({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: item => item.maHang,
      });
      yield* put(ItemParametersSlice.actions.updateItemParametersState({ listMaHang }));
    }),
  ),
];
