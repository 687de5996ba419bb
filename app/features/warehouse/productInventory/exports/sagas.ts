import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListPackingListXuat } from './actions';
import { askPackingLists } from './requests';
import { ExportProductSlice } from './slice';

export const ExportProductSagas: WatcherList = [
  latest(
    getListPackingListXuat,
    sliceWorker(ExportProductSlice, function* ({ query, loadMore }) {
      const [listXuat, { listChiNhanh }] = yield* nextPage({
        held: state => state.ExportProductReducer.listXuat,
        loadMore,
        ask: page => askPackingLists({ ...query, page }),
        rowsOf: ({ result }) => result,
        idOf: ({ id_ListXuat }) => id_ListXuat,
      });
      yield* put(ExportProductSlice.actions.updateExportProductState({ listXuat, listChiNhanh }));
    }),
  ),
];
