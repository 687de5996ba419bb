import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getInventoryDiagram } from './actions';
import { askDiagram } from './requests';
import { DiagramSlice } from './slice';

export const DiagramSagas: WatcherList = [
  latest(
    getInventoryDiagram,
    sliceWorker(DiagramSlice, function* ({ query }) {
      const { data } = yield* call(askDiagram, query);
      const { result: listDiagram, listKho } = data;
      yield* put(DiagramSlice.actions.updateDiagramState({ listDiagram, listKho }));
    }),
  ),
];
