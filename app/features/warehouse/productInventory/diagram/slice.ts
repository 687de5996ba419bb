import { featureSlice } from '@/store/featureSlice';

import { type ChiNhanh, PREFIX } from '../types';
import type { TrucQuanItem } from './types';

export const ProductDiagramSlice = featureSlice('ProductDiagram', PREFIX, 'PRODUCT_DIAGRAM', {
  listChiNhanh: [] as ChiNhanh[],
  listTrucQuan: [] as TrucQuanItem[],
});
