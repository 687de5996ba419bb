import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { TrucQuanItem } from './types';

export const ProductDiagramSlice = featureSlice('ProductDiagram', {
  listChiNhanh: [] as ChiNhanh[],
  listTrucQuan: emptyPage<TrucQuanItem>(),
});
