import { latest, type WatcherList } from '@/store/watchers';

import { readBills } from '../readBills';
import { getListImportInternal } from './actions';
import { askNotes } from './requests';
import { ImportInternalSlice } from './slice';

export const ImportInternalSagas: WatcherList = [
  latest(
    getListImportInternal,
    readBills(ImportInternalSlice, {
      held: state => state.ImportInternalReducer.listPhieuNhap,
      ask: askNotes,
      idOf: note => note.id_PhieuNhapKho,
      keep: ({ bills: listPhieuNhap, listKho }) =>
        ImportInternalSlice.actions.updateImportInternalState({ listPhieuNhap, listKho }),
    }),
  ),
];
