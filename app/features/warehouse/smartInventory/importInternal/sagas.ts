import { call, put, select } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import { readNote, readNotes } from '../imports/held';
import * as actions from './actions';
import { getIssued, notes } from './services';
import { ImportInternalSlice } from './slice';

const received = actions.importInternalReceivedDataSuccess;

export const ImportInternalSagas: WatcherList = [
  latest(
    actions.getListImportInternal,
    sliceWorker(ImportInternalSlice, function* (asked) {
      const { listPhieuNhap } = yield* select(state => state.ImportInternalReducer);
      yield* put(received(yield* readNotes(notes, listPhieuNhap, asked)));
    }),
  ),
  latest(
    actions.getImportInternalDetail,
    sliceWorker(ImportInternalSlice, function* ({ param }) {
      yield* put(received(yield* readNote(notes, param)));
    }),
  ),
  latest(
    actions.getDataCreateImportInternal,
    sliceWorker(ImportInternalSlice, function* ({ param }) {
      const { data } = yield* call(getIssued, param);
      yield* put(received({ listPhieuXuat_TheKhoCuon: data.result, issuedFor: param.id_PhieuNhapKho }));
    }),
  ),
  send(
    actions.postDataCreateImportInternal,
    sliceWorker(ImportInternalSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(notes.takeIn, param);
      // Where they can't be read again, the same rolls must not come in a second time.
      yield* put(received({ listPhieuXuat_TheKhoCuon: [], issuedFor: 0 }));
      answer(onSuccess, data);
    }),
  ),
];
