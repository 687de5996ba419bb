import { featureSlice } from '@/store/featureSlice';

import type { ChiNhanh } from '../types';
import type { ProductStockItem } from './types';

export const ProductStockSlice = featureSlice('ProductStock', {
  listChiNhanh: [] as ChiNhanh[],
  listStock: [] as ProductStockItem[],
});
