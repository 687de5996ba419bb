import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { KhoId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).StockSagas);

export const getPackingListStock = action('GET_PACKINGLIST_DETAIL_STOCK', (kho: KhoId) => ({ kho }));
