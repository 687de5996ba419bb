import { featureSlice } from '@/store/featureSlice';

import type { ChiNhanh } from '../types';
import type { TrucQuanItem } from './types';

export const ProductDiagramSlice = featureSlice('ProductDiagram', {
  listChiNhanh: [] as ChiNhanh[],
  listTrucQuan: [] as TrucQuanItem[],
});
