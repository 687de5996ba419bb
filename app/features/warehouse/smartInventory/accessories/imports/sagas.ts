import { latest, type WatcherList } from '@/store/watchers';

import { readBills } from '../../readBills';
import * as actions from './actions';
import { askArrivals, askReturns } from './requests';
import { ArrivalsSlice, ReturnsSlice } from './slices';
import type { ImportBill } from './types';

const idOf = ({ id_PhieuNhapKho }: ImportBill) => id_PhieuNhapKho;

export const ImportSagas: WatcherList = [
  latest(
    actions.getListImportInventoryBill,
    readBills(ReturnsSlice, {
      idOf,
      held: state => state.NhapSauSX_Reducer.listPhieuNhap,
      ask: askReturns,
      keep: ({ bills: listPhieuNhap, listKho }) =>
        ReturnsSlice.actions.updateReturnsState({ listPhieuNhap, listKho }),
    }),
  ),
  latest(
    actions.getListImportFromBranchBill,
    readBills(ArrivalsSlice, {
      idOf,
      held: state => state.NhapNoiBo_Reducer.listPhieuNhap,
      ask: askArrivals,
      keep: ({ bills: listPhieuNhap, listKho }) =>
        ArrivalsSlice.actions.updateArrivalsState({ listPhieuNhap, listKho }),
    }),
  ),
];
