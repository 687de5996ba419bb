import { latest, type WatcherList } from '@/store/watchers';

import { readSuggestions } from '../documents/readSuggestions';
import { readBills } from '../readBills';
import * as actions from './actions';
import { askOrders } from './requests';
import { LenhCapNguyenLieuSlice } from './slice';

const { updateLenhCapNguyenLieuState } = LenhCapNguyenLieuSlice.actions;

export const LenhCapNguyenLieuSagas: WatcherList = [
  latest(
    actions.getListExportMaterial,
    readBills(LenhCapNguyenLieuSlice, {
      held: state => state.LenhCapNguyenLieuReducer.listLenhCapNguyenLieu,
      ask: askOrders,
      idOf: order => order.id_LenhCapNguyenLieu,
      pageSize: 30,
      keep: ({ bills: listLenhCapNguyenLieu, listKho }) =>
        updateLenhCapNguyenLieuState({ listLenhCapNguyenLieu, listKho }),
    }),
  ),
  latest(
    actions.getListExportSuggesstion,
    readSuggestions(
      LenhCapNguyenLieuSlice,
      state => state.LenhCapNguyenLieuReducer.listTheKhoCuon_Suggest,
      updateLenhCapNguyenLieuState,
    ),
  ),
];
