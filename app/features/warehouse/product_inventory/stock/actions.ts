/*
 * Declares the action that asks for the stock and re-exports the one that stores it.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ProductStockSlice } from './slice';
import type { StockFilter } from './types';

/**
 * The sagas import this module, so they are loaded on demand here; a static import would make a
 * cycle.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProductStockSagas);

export const { productStockReceivedDataSuccess: productStockGetDataSuccess } = ProductStockSlice.actions;

export const getDataProductStock = action('GET_DATA_PRODUCT_STOCK', (param: StockFilter) => ({ param }));
