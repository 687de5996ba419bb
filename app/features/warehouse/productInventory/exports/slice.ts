/*
 * Holds the state of the packing list screens: branches and paged packing lists, both empty at
 * first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { ListXuatItem } from './types';

export const ExportProductSlice = featureSlice('ExportProduct', {
  listChiNhanh: [] as ChiNhanh[],
  listXuat: emptyPage<ListXuatItem>(),
});
