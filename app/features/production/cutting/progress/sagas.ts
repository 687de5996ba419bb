import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askCuts, askPlans } from './requests';
import { CuttingProgressSlice } from './slice';

const { updateCuttingProgressState } = CuttingProgressSlice.actions;

export const CuttingProgressSagas: WatcherList = [
  latest(
    actions.getListCuttingProgressPlan,
    sliceWorker(CuttingProgressSlice, function* ({ data: query, loadMore }) {
      const [data] = yield* nextPage({
        held: state => state.CuttingProgressReducer.data,
        loadMore,
        ask: iPage => askPlans({ ...query, iPage }),
        rowsOf: ({ results }) => results,
        idOf: ({ idKeHoachCat }) => idKeHoachCat,
      });
      yield* put(updateCuttingProgressState({ data }));
    }),
  ),
  latest(
    actions.getListCuttingProgress_ListCut,
    sliceWorker(CuttingProgressSlice, function* ({ data: query, loadMore }) {
      const [dataListCut] = yield* nextPage({
        held: state => state.CuttingProgressReducer.dataListCut,
        loadMore,
        ask: iPage => askCuts({ ...query, iPage }),
        rowsOf: ({ results }) => results,
        idOf: ({ iD_TienDoCat }) => iD_TienDoCat,
      });
      yield* put(updateCuttingProgressState({ dataListCut }));
    }),
  ),
];
