import { latest, type WatcherList } from '@/store/watchers';

import { readSuggestions } from '../documents/readSuggestions';
import { readBills } from '../readBills';
import * as actions from './actions';
import { askBills } from './requests';
import { SupplyBillSlice } from './slice';

const { updateSupplyBillState } = SupplyBillSlice.actions;

export const SupplyBillSagas: WatcherList = [
  latest(
    actions.getInventoryListSupplyBill,
    readBills(SupplyBillSlice, {
      held: state => state.SupplyBillReducer.listPhieuXuatKho,
      ask: askBills,
      idOf: bill => bill.id_PhieuXuatKho,
      pageSize: 30,
      keep: ({ bills: listPhieuXuatKho, listKho }) => updateSupplyBillState({ listPhieuXuatKho, listKho }),
    }),
  ),
  latest(
    actions.getListSupplySuggesstion,
    readSuggestions(
      SupplyBillSlice,
      state => state.SupplyBillReducer.listTheKhoCuon_Suggest,
      updateSupplyBillState,
    ),
  ),
];
