import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListSupportCongDoan } from './actions';
import { askOpinions } from './requests';
import { SupportCongDoanSlice } from './slice';

export const SupportCongDoanSagas: WatcherList = [
  latest(
    getListSupportCongDoan,
    sliceWorker(SupportCongDoanSlice, function* ({ query, loadMore }) {
      const [listSupportCongDoan, { listDonVi }] = yield* nextPage({
        held: state => state.SupportCongDoanReducer.listSupportCongDoan,
        loadMore,
        ask: page => askOpinions({ ...query, page }),
        rowsOf: ({ results }) => results,
        idOf: ({ id_Support }) => id_Support,
      });
      yield* put(SupportCongDoanSlice.actions.updateSupportCongDoanState({ listSupportCongDoan, listDonVi }));
    }),
  ),
];
