import { actionsOf } from '@/store/actions';

import type { SuggestionFilter } from '../documents/types';
import { PREFIX } from '../types';
import type { PhieuXuatKhoFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SupplyBillSagas);

export const getInventoryListSupplyBill = action(
  'GET_INVENTORY_LIST_SUPPLY_BILL_START',
  (query: PhieuXuatKhoFilter, loadMore: boolean) => ({ query, loadMore }),
);

export const getListSupplySuggesstion = action(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUPPLY_BILL_SUGGESTION',
  (query: SuggestionFilter, loadMore: boolean) => ({ query, loadMore }),
);
