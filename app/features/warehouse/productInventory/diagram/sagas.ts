import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListProductDiagram } from './actions';
import { askDiagram } from './requests';
import { ProductDiagramSlice } from './slice';

export const ProductDiagramSagas: WatcherList = [
  latest(
    getListProductDiagram,
    sliceWorker(ProductDiagramSlice, function* ({ query }) {
      const { data } = yield* call(askDiagram, query);
      const { result: listTrucQuan, listChiNhanh } = data;
      yield* put(ProductDiagramSlice.actions.updateProductDiagramState({ listTrucQuan, listChiNhanh }));
    }),
  ),
];
