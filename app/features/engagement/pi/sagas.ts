import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askClosings, askContributions } from './requests';
import { NuoiPiSlice } from './slice';

const { updateNuoiPiState } = NuoiPiSlice.actions;

export const NuoiPiSagas: WatcherList = [
  latest(
    actions.getListNuoiPi,
    sliceWorker(NuoiPiSlice, function* ({ param, loadMore }) {
      const [listNuoiPi] = yield* nextPage({
        held: state => state.NuoiPi_Reducer.listNuoiPi,
        loadMore,
        ask: page => askContributions({ ...param, page }),
        rowsOf: ({ result }) => result,
        idOf: ({ id_NuoiPi }) => id_NuoiPi,
      });
      yield* put(updateNuoiPiState({ listNuoiPi }));
    }),
  ),
  latest(
    actions.getListChotNuoiPi,
    sliceWorker(NuoiPiSlice, function* ({ param, loadMore }) {
      const [listChot] = yield* nextPage({
        held: state => state.NuoiPi_Reducer.listChot,
        loadMore,
        ask: page => askClosings({ ...param, page }),
        // The closing to come is told with every page.
        rowsOf: ({ choChot, result }) => (choChot ? [choChot, ...result] : result),
        idOf: ({ id_Chot }) => id_Chot,
      });
      yield* put(updateNuoiPiState({ listChot }));
    }),
  ),
];
