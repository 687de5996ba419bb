import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListInspection } from './actions';
import { askInspections } from './requests';
import { InspectionsSlice } from './slice';

export const InspectionSagas: WatcherList = [
  latest(
    getListInspection,
    sliceWorker(InspectionsSlice, function* ({ query, loadMore }) {
      const [listGiamDinhPL, { listKho }] = yield* nextPage({
        held: state => state.KhoPL_NhapKho_Reducer.listGiamDinhPL,
        loadMore,
        ask: page => askInspections({ ...query, page }),
        rowsOf: ({ result }) => result,
        idOf: ({ id_GiamDinhNPL }) => id_GiamDinhNPL,
      });
      yield* put(InspectionsSlice.actions.updateInspectionsState({ listGiamDinhPL, listKho }));
    }),
  ),
];
