/*
 * Holds the branches and stock rows last read. Both start as empty lists, so readers needn't
 * handle undefined.
 */
import { loadingSlice } from '@/store/loadingSlice';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { ProductStockItem } from './types';

export const ProductStockSlice = loadingSlice(
  'productStock',
  `${PREFIX}PRODUCT_STOCK_GET_DATA`,
  { listChiNhanh: [] as ChiNhanh[], listStock: [] as ProductStockItem[] },
  DISMISS_ERROR,
);
