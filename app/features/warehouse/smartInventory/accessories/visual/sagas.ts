/*
 * Runs the diagram query of `getListDiagramAttachment` and puts the locations and the warehouses
 * of the answer into the slice in one update, so that they change together.
 */
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListDiagramAttachment } from './actions';
import { askDiagram } from './requests';
import { DiagramSlice } from './slice';

export const DiagramSagas: WatcherList = [
  latest(
    getListDiagramAttachment,
    sliceWorker(DiagramSlice, function* ({ query }) {
      const { data } = yield* call(askDiagram, query);
      const { listDiagram, listKho } = data;
      yield* put(DiagramSlice.update({ listDiagram, listKho }));
    }),
  ),
];
