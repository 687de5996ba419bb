import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import { PAGE, readNote, readNotes } from '../imports/held';
import { idOfRoll } from '../types';
import * as actions from './actions';
import { getIssued, notes } from './services';
import { ImportRemnantSlice } from './slice';

const received = actions.receivedDataImportRemnantSuccess;

export const ImportRemnantSagas: WatcherList = [
  latest(
    actions.getListImportInventory,
    sliceWorker(ImportRemnantSlice, function* (asked) {
      const { listPhieuNhap } = yield* select(state => state.ImportRemnantReducer);
      yield* put(received(yield* readNotes(notes, listPhieuNhap, asked)));
    }),
  ),
  latest(
    actions.getImportInventoryDetail,
    sliceWorker(ImportRemnantSlice, function* ({ param }) {
      yield* put(received(yield* readNote(notes, param)));
    }),
  ),
  latest(
    actions.getDataCreateImportRemmant,
    sliceWorker(ImportRemnantSlice, function* ({ param, loadMore }) {
      const held = yield* select(state => state.ImportRemnantReducer.listLenhCap_TheKhoCuon);
      const { data } = yield* call(getIssued, { ...param, page: loadMore ? held.page + 1 : 1 });
      const listLenhCap_TheKhoCuon = appendPage(held, data.result, loadMore, idOfRoll, PAGE);
      yield* put(received({ listLenhCap_TheKhoCuon }));
    }),
  ),
  send(
    actions.postDataCreateImportRemmant,
    sliceWorker(
      ImportRemnantSlice,
      handOver(({ param }) => notes.takeIn(param)),
    ),
  ),
  send(
    actions.deleteTheKhoCuonNhapLai,
    sliceWorker(
      ImportRemnantSlice,
      handOver(({ param }) => notes.takeOff(param)),
    ),
  ),
];
