/*
 * Serves the packing-list and export actions. Two generators fill the slice, one with the lists
 * page by page and one with the lines of a single list. The read for a new export and the two
 * writes store nothing here and go through `handOver`.
 */
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { ExportProductSlice } from './slice';

const PAGE = 20;

export const ExportProductSagas: WatcherList = [
  latest(
    actions.getListPackingListXuat,
    sliceWorker(ExportProductSlice, function* ({ param, loadMore }) {
      // This one snapshot gives the page to ask for and is what `appendPage` adds to. With page 1
      // held, `loadMore` asks for page 2; without it, page 1 is asked for again.
      const held = yield* select(state => state.ExportProductReducer.listXuat);
      const { data } = yield* call(services.getPackingLists, {
        ...param,
        page: loadMore ? held.page + 1 : 1,
      });
      yield* put(
        actions.exportProductGetDataSuccess({
          listXuat: appendPage(held, data.result, loadMore, list => list.id_ListXuat, PAGE),
          listChiNhanh: data.listChiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getPackingListXuatDetail,
    sliceWorker(ExportProductSlice, function* ({ param }) {
      const { data } = yield* call(services.getPackingList, param);
      const { listMauCo, listCarton } = data;
      // The id comes from the request, not from the answer. It is stored in the same action as the
      // lines, so the detail screen can tell which list they belong to.
      yield* put(actions.exportProductGetDataSuccess({ id_ListXuat: param.id, listMauCo, listCarton }));
    }),
  ),
  send(
    actions.putPackingListXuatDetail,
    sliceWorker(
      ExportProductSlice,
      handOver(({ param }) => services.putPackingList(param)),
    ),
  ),
  latest(
    actions.getDataCreateExportProduct,
    sliceWorker(
      ExportProductSlice,
      handOver(({ param }) => services.getStockToExport(param)),
    ),
  ),
  send(
    actions.postCreateExportProduct,
    sliceWorker(
      ExportProductSlice,
      handOver(({ param }) => services.postExport(param)),
    ),
  ),
];
