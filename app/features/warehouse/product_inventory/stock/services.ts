/*
 * Reads the branches and the stock rows in a single GET request, with branch and search text as
 * its query.
 */
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh } from '../types';
import type { ProductStockItem, StockFilter } from './types';

export const getStock = (query: StockFilter) =>
  request<{ listChiNhanh: ChiNhanh[]; listStock: ProductStockItem[] }>(
    `${PRODUCT_INVENTORY}stock`,
    'get',
    query,
  );
