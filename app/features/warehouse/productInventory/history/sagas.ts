/*
 * Answers the list action by asking for a page of exports and storing it together with the
 * branches of the same answer. `nextPage` gets the list held so far, `loadMore`, and the ID of a
 * row, from which it makes the new list.
 */
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListHistoryExport } from './actions';
import { askExports } from './requests';
import { HistoryExportSlice } from './slice';

export const HistoryExportSagas: WatcherList = [
  latest(
    getListHistoryExport,
    sliceWorker(HistoryExportSlice, function* ({ query, loadMore }) {
      const [listHistoryExport, { listChiNhanh }] = yield* nextPage({
        held: state => state.HistoryExportReducer.listHistoryExport,
        loadMore,
        ask: page => askExports({ ...query, page }),
        rowsOf: ({ result }) => result,
        idOf: ({ id_XuatKho }) => id_XuatKho,
      });
      yield* put(HistoryExportSlice.actions.updateHistoryExportState({ listHistoryExport, listChiNhanh }));
    }),
  ),
];
