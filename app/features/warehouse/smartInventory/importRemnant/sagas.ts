import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { readBills } from '../readBills';
import { idOfRoll } from '../types';
import * as actions from './actions';
import { askIssued, askNotes } from './requests';
import { ImportRemnantSlice } from './slice';

const { updateImportRemnantState } = ImportRemnantSlice.actions;

export const ImportRemnantSagas: WatcherList = [
  latest(
    actions.getListImportInventory,
    readBills(ImportRemnantSlice, {
      held: state => state.ImportRemnantReducer.listPhieuNhap,
      ask: askNotes,
      idOf: note => note.id_PhieuNhapKho,
      keep: ({ bills: listPhieuNhap, listKho }) => updateImportRemnantState({ listPhieuNhap, listKho }),
    }),
  ),
  latest(
    actions.getDataCreateImportRemmant,
    sliceWorker(ImportRemnantSlice, function* ({ query, loadMore }) {
      const [listLenhCap_TheKhoCuon] = yield* nextPage({
        held: state => state.ImportRemnantReducer.listLenhCap_TheKhoCuon,
        loadMore,
        ask: page => askIssued({ ...query, page }),
        rowsOf: ({ result }) => result,
        idOf: idOfRoll,
      });
      yield* put(updateImportRemnantState({ listLenhCap_TheKhoCuon }));
    }),
  ),
];
