/*
 * Reads the list of transfer notes for `getListBillConvert`. `readBills` is told where the held
 * notes are, how to ask for more and what identifies one; `keep` stores the result with the
 * warehouses.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readBills } from '../readBills';
import { getListBillConvert } from './actions';
import { askNotes } from './requests';
import { ConvertSlice } from './slice';

export const ConvertSagas: WatcherList = [
  latest(
    getListBillConvert,
    readBills(ConvertSlice, {
      held: state => state.KhoNL_XuatChuyenMa_Reducer.listPhieuXuatChuyen,
      ask: askNotes,
      idOf: note => note.id_PhieuXuatKho,
      keep: ({ bills: listPhieuXuatChuyen, listKho }) =>
        ConvertSlice.actions.updateConvertState({ listPhieuXuatChuyen, listKho }),
    }),
  ),
];
