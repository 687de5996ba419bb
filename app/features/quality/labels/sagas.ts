import { sendAll } from '@/services/sendAll';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';
import { asList, asText } from '@/utils/common';

import * as actions from './actions';
import * as services from './services';
import { LayoutMacSlice } from './slice';
import type { LayoutMacRecord, TextBlock, TextRect } from './types';

const noPlace: TextRect = { left: 0, top: 0, width: 0, height: 0 };

/** Texts are compared and drawn at their places: each block has both. */
const soundBlock = ({ text, rect }: TextBlock): TextBlock => ({
  text: asText(text),
  rect: { ...noPlace, ...rect },
});

export const LayoutMacSagas: WatcherList = [
  latest(
    actions.onCheckImageLayoutMac,
    sliceWorker(LayoutMacSlice, function* ({ data: { file }, onSuccess }) {
      const { data } = yield* call(services.check, file);
      answer(onSuccess, { blocks: asList(data?.blocks).map(soundBlock) });
    }),
  ),
  latest(
    actions.checkDemo,
    sliceWorker(LayoutMacSlice, function* ({ data: post, onSuccess }) {
      const { data } = yield* call(services.checkStored, post);
      answer(onSuccess, data.results);
    }),
  ),
  send(
    actions.onSaveImageLayoutMac,
    sliceWorker(LayoutMacSlice, function* ({ data, onSuccess }) {
      const save = async (record: LayoutMacRecord) => {
        const { results } = (await services.save(record)).data;
        if (results.id > 0) answer(onSuccess, record);
      };
      const { failure } = yield* call(sendAll, data, save, ({ file }: LayoutMacRecord) => file);
      if (failure) throw failure;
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
