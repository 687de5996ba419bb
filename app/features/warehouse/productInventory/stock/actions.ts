import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { StockFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProductStockSagas);

export const getDataProductStock = action('GET_DATA_PRODUCT_STOCK', (query: StockFilter) => ({ query }));
