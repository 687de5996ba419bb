import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { CodeQuery, RollToIssue, SuggestionFilter } from '../documents/types';
import { PREFIX } from '../types';
import { SupplyBillSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SupplyBillSagas);

export const { supplyBillReceivedDataSuccess } = SupplyBillSlice.actions;

export const getInventoryListSupplyBill = action(
  'GET_INVENTORY_LIST_SUPPLY_BILL_START',
  (param: T.PhieuXuatKhoFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getSupplyBill = action('GET_SUPPLY_BILL_START', (param: T.PhieuXuatKhoParams) => ({ param }));

export const deletePhieuXuatTheKhoCuon = action(
  'DELETE_PHIEU_XUAT_THE_KHO_CUON',
  (param: T.IssuedRoll, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const supplyBillScanQRCode = action(
  'GET_SUPPLY_SCAN_QRCODE_START',
  (param: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => ({ param, onSuccess }),
);

export const postAddTheKhoCuonToSupplyBill = action(
  'POST_ADD_THE_KHO_CUON_TO_SUPPLY_BILL',
  (param: T.AddedRolls, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getListSupplySuggesstion = action(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUPPLY_BILL_SUGGESTION',
  (param: SuggestionFilter, loadMore: boolean) => ({ param, loadMore }),
);
