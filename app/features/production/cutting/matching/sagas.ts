/*
 * Handles the list action in a worker bound to the matching slice. It hands `nextPage` the query,
 * a way to ask for a page and an ID made of branch and item code, then puts the first value that
 * comes back into the slice.
 */
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListBtp_TrangChinh } from './actions';
import { askItems } from './requests';
import { CuttingBtpSlice } from './slice';

export const CuttingBtpSagas: WatcherList = [
  latest(
    getListBtp_TrangChinh,
    sliceWorker(CuttingBtpSlice, function* ({ data: query, loadMore }) {
      const [data] = yield* nextPage({
        held: state => state.CuttingBtpReducer.data,
        loadMore,
        ask: iPage => askItems({ ...query, iPage }),
        rowsOf: ({ results }) => results,
        idOf: ({ maChiNhanh, maHang }) => `${maChiNhanh} ${maHang}`,
      });
      yield* put(CuttingBtpSlice.actions.updateCuttingBtpState({ data }));
    }),
  ),
];
