import { featureSlice } from '@/store/featureSlice';

import { type ChiNhanh, PREFIX } from '../types';
import type { ProductStockItem } from './types';

export const ProductStockSlice = featureSlice('ProductStock', PREFIX, 'PRODUCT_STOCK', {
  listChiNhanh: [] as ChiNhanh[],
  listStock: [] as ProductStockItem[],
});
