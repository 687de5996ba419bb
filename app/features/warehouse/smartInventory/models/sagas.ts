/*
 * Loads models into the slice when `getListModelStart` is dispatched, through the shared paging
 * helper.
 */
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListModelStart } from './actions';
import { askModels } from './requests';
import { ModelManagerSlice } from './slice';

export const ModelManagerSagas: WatcherList = [
  latest(
    getListModelStart,
    sliceWorker(ModelManagerSlice, function* ({ query, loadMore }) {
      // `nextPage` gets the held list and `loadMore`, and supplies the page number to `ask`. The
      // first element of its result is the list to store.
      const [listModel] = yield* nextPage({
        held: state => state.ModelManagerReducer.listModel,
        loadMore,
        ask: page => askModels({ ...query, page }),
        rowsOf: ({ result }) => result,
        // The code identifies a row, as in the list screen.
        idOf: ({ modelNo }) => modelNo,
      });
      yield* put(ModelManagerSlice.actions.updateModelManagerState({ listModel }));
    }),
  ),
];
