import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { ProductStockItem } from './types';

export const ProductStockSlice = featureSlice('ProductStock', {
  listChiNhanh: [] as ChiNhanh[],
  listStock: emptyPage<ProductStockItem>(),
});
