/*
 * Connects the two paged reads of supply bills, the bill list and the roll suggestions, to shared
 * workers. Each worker gets a selector for the page that is held now, a function that asks the
 * server, and a way to store the result in the slice.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readSuggestions } from '../documents/readSuggestions';
import { readBills } from '../readBills';
import * as actions from './actions';
import { askBills, askSuggestions } from './requests';
import { SupplyBillSlice } from './slice';

const { updateSupplyBillState } = SupplyBillSlice.actions;

export const SupplyBillSagas: WatcherList = [
  latest(
    actions.getInventoryListSupplyBill,
    readBills(SupplyBillSlice, {
      held: state => state.SupplyBillReducer.listPhieuXuatKho,
      ask: askBills,
      idOf: bill => bill.id_PhieuXuatKho,
      // Renames `bills` to the slice's own field and stores the warehouses in the same update.
      keep: ({ bills: listPhieuXuatKho, listKho }) => updateSupplyBillState({ listPhieuXuatKho, listKho }),
    }),
  ),
  latest(
    actions.getListSupplySuggesstion,
    readSuggestions(
      SupplyBillSlice,
      askSuggestions,
      state => state.SupplyBillReducer.listTheKhoCuon_Suggest,
      updateSupplyBillState,
    ),
  ),
];
