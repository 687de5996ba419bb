import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { SmartInventorySlice } from './slice';
import type { KhoId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).StockSagas);

export const { smartInventoryReceivedDataSuccess } = SmartInventorySlice.actions;

export const getInfomationReport = action('GET_INFOMATION_REPORT_INVENTORY', (param: KhoId) => ({ param }));

export const getPackingListStock = action('GET_PACKINGLIST_DETAIL_STOCK', (param: KhoId) => ({ param }));
