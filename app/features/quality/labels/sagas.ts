import { normalizeError } from '@/services/normalizeError';
import { sendAll } from '@/services/sendAll';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { LayoutMacSlice } from './slice';
import type { LayoutMacRecord } from './types';

export const LayoutMacSagas: WatcherList = [
  latest(
    actions.onCheckImageLayoutMac,
    sliceWorker(
      LayoutMacSlice,
      handOver(({ data }) => services.check(data.file)),
    ),
  ),
  send(
    actions.onSaveImageLayoutMac,
    // No busy sign: the screen shows how far it is.
    quietWorker(function* ({ data, onSuccess }) {
      const { failure } = yield* call(sendAll, data, async (record: LayoutMacRecord) => {
        const { results } = (await services.save(record)).data;
        if (results.id > 0) answer(onSuccess, record);
      });
      if (!failure) return;
      const { code, message } = normalizeError(failure);
      yield* put(LayoutMacSlice.actions.showLayoutMacError(code, message));
      throw failure;
    }),
  ),
  latest(
    actions.getListError,
    sliceWorker(LayoutMacSlice, function* ({ onSuccess }) {
      const { data } = yield* call(services.getErrors);
      answer(onSuccess, data.results);
    }),
  ),
  latest(
    actions.getReportMain,
    sliceWorker(LayoutMacSlice, function* ({ data: query, onSuccess }) {
      const { data } = yield* call(services.getReport, query);
      answer(onSuccess, data.results);
    }),
  ),
  latest(
    actions.getReportDetail,
    sliceWorker(LayoutMacSlice, function* ({ loadMore, data: query }) {
      const held = yield* select(state => state.LayoutMacReducer.dataDetail);
      const { data } = yield* call(services.getChecks, { iPage: loadMore ? held.page + 1 : 1, ...query });
      yield* put(actions.updateLayoutMacState({ dataDetail: appendPage(held, data.results, loadMore) }));
    }),
  ),
];
