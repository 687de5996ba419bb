import { latest, type WatcherList } from '@/store/watchers';

import { readSuggestions } from '../documents/readSuggestions';
import { readBills } from '../readBills';
import * as actions from './actions';
import { askOrders, askSuggestions } from './requests';
import { LenhCapNguyenLieuSlice } from './slice';

const { updateLenhCapNguyenLieuState } = LenhCapNguyenLieuSlice.actions;

export const LenhCapNguyenLieuSagas: WatcherList = [
  latest(
    actions.getListExportMaterial,
    readBills(LenhCapNguyenLieuSlice, {
      held: state => state.LenhCapNguyenLieuReducer.listLenhCapNguyenLieu,
      ask: askOrders,
      idOf: order => order.id_LenhCapNguyenLieu,
      keep: ({ bills: listLenhCapNguyenLieu, listKho }) =>
        updateLenhCapNguyenLieuState({ listLenhCapNguyenLieu, listKho }),
    }),
  ),
  latest(
    actions.getListExportSuggesstion,
    readSuggestions(
      LenhCapNguyenLieuSlice,
      askSuggestions,
      state => state.LenhCapNguyenLieuReducer.listTheKhoCuon_Suggest,
      updateLenhCapNguyenLieuState,
    ),
  ),
];
