/*
 * Connects the three list actions to `readBills`, one watcher for each kind of bill. Every entry
 * supplies the slice, the list held in the state, the request, the id of a row and the action that
 * stores the outcome.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readBills } from '../../readBills';
import * as actions from './actions';
import { askConvertBills, askInternalBills, askSupplyOrders } from './requests';
import { ConvertSlice, InternalSlice, SupplySlice } from './slices';
import type { ExportBill } from './types';

/**
 * Shared by the two lists of bills; supply orders have `id_LenhCap` and bring their own function.
 */
const idOf = ({ id_PhieuXuatKho }: ExportBill) => id_PhieuXuatKho;

export const ExportSagas: WatcherList = [
  latest(
    actions.getListRequestProvidingAttachment,
    readBills(SupplySlice, {
      // Must select the same field that `keep` writes below, here `listRequestProviding`.
      held: state => state.Xuat_SanXuat_Reducer.listRequestProviding,
      ask: askSupplyOrders,
      idOf: ({ id_LenhCap }) => id_LenhCap,
      keep: ({ bills: listRequestProviding, listKho }) =>
        SupplySlice.actions.updateSupplyState({ listRequestProviding, listKho }),
    }),
  ),
  latest(
    actions.getListExportConvertBill,
    readBills(ConvertSlice, {
      held: state => state.XuatChuyenMa_Reducer.listPhieuXuat,
      ask: askConvertBills,
      idOf,
      // Renames the neutral `bills` to the field of this slice, `listPhieuXuat`.
      keep: ({ bills: listPhieuXuat, listKho }) =>
        ConvertSlice.actions.updateConvertState({ listPhieuXuat, listKho }),
    }),
  ),
  latest(
    actions.getListExportInternalTransferBill,
    readBills(InternalSlice, {
      held: state => state.XuatNoiBo_Reducer.listPhieuXuat,
      ask: askInternalBills,
      idOf,
      keep: ({ bills: listPhieuXuat, listKho }) =>
        InternalSlice.actions.updateInternalState({ listPhieuXuat, listKho }),
    }),
  ),
];
