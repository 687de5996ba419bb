/*
 * Runs the diagram actions. Both reads write to the same slice, each with just the fields it
 * received, and the move leaves its answer to `handOver` without storing anything here.
 */
import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ProductDiagramSlice } from './slice';

export const ProductDiagramSagas: WatcherList = [
  latest(
    actions.getListProductDiagram,
    sliceWorker(ProductDiagramSlice, function* ({ param }) {
      const { data } = yield* call(services.getDiagram, param);
      // The answer calls its main part `result` in both reads, a list here and a single location
      // below, so each renames it to its field in the slice.
      const { result: listTrucQuan, listChiNhanh, listViTri } = data;
      yield* put(actions.productDiagramReceivedDataSuccess({ listTrucQuan, listChiNhanh, listViTri }));
    }),
  ),
  latest(
    actions.getProductDiagramDetail,
    sliceWorker(ProductDiagramSlice, function* ({ param }) {
      const { data } = yield* call(services.getLocation, param);
      const { result: trucQuan, listViTri, listTrucQuan_MauCo, listTrucQuan_Carton } = data;
      // `listViTri` is written by the diagram read too, so the slice holds the locations of
      // whichever read stored its answer last.
      yield* put(
        actions.productDiagramReceivedDataSuccess({
          ...{ trucQuan, listViTri, listTrucQuan_MauCo, listTrucQuan_Carton },
        }),
      );
    }),
  ),
  send(
    actions.putProductDiagramDetail,
    sliceWorker(
      ProductDiagramSlice,
      handOver(({ param }) => services.putLocation(param)),
    ),
  ),
];
