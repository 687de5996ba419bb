import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListDangVien } from './actions';
import { askMembers } from './requests';
import { DangVienSlice } from './slice';

export const DangVienSagas: WatcherList = [
  latest(
    getListDangVien,
    sliceWorker(DangVienSlice, function* ({ query, loadMore }) {
      const [data] = yield* nextPage({
        held: state => state.DangVienReducer.data,
        loadMore,
        ask: page => askMembers({ page, ...query }),
        rowsOf: ({ results }) => results,
      });
      yield* put(DangVienSlice.actions.updateDANG_VIENState({ data }));
    }),
  ),
];
