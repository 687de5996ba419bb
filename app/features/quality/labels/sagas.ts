import { sendAll } from '@/services/sendAll';
import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, sets, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askChecks, save } from './requests';
import { LayoutMacSlice } from './slice';
import type { LayoutMacRecord } from './types';

export const LayoutMacSagas: WatcherList = [
  sets(
    actions.onSaveImageLayoutMac,
    sliceWorker(LayoutMacSlice, function* ({ data, onSuccess }) {
      const store = async (record: LayoutMacRecord) => {
        const { results } = (await save(record)).data;
        if (results.id > 0) answer(onSuccess, record);
      };
      const { failure } = yield* call(sendAll, data, store, ({ file }: LayoutMacRecord) => file);
      if (failure) throw failure;
    }),
  ),
  latest(
    actions.getReportDetail,
    sliceWorker(LayoutMacSlice, function* ({ loadMore, data: query }) {
      const [dataDetail] = yield* nextPage({
        held: state => state.LayoutMacReducer.dataDetail,
        loadMore,
        ask: iPage => askChecks({ iPage, ...query }),
        rowsOf: checks => checks,
      });
      yield* put(LayoutMacSlice.actions.updateLayoutMacState({ dataDetail }));
    }),
  ),
];
