import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { HistoryExportSlice } from './slice';

const PAGE = 50;

export const HistoryExportSagas: WatcherList = [
  latest(
    actions.getListHistoryExport,
    sliceWorker(HistoryExportSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.HistoryExportReducer.listHistoryExport);
      const { data } = yield* call(services.getExports, { ...param, page: loadMore ? held.page + 1 : 1 });
      yield* put(
        actions.historyExportReveivedDataSuccess({
          listHistoryExport: appendPage(held, data.result, loadMore, row => row.id_XuatKho, PAGE),
          listChiNhanh: data.listChiNhanh,
        }),
      );
    }),
  ),
  latest(
    actions.getHistoryExportDetail,
    sliceWorker(HistoryExportSlice, function* ({ param }) {
      const { data } = yield* call(services.getExport, param);
      const { result: historyExportDetail, listXuatKho_MauCo, listXuatKho_Carton } = data;
      yield* put(
        actions.historyExportReveivedDataSuccess({
          ...{ historyExportDetail, listXuatKho_MauCo, listXuatKho_Carton },
        }),
      );
    }),
  ),
  send(
    actions.deleteHistoryExportDetail,
    sliceWorker(
      HistoryExportSlice,
      handOver(({ param }) => services.deleteExport(param)),
    ),
  ),
];
