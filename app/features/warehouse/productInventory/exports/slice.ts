import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { ListXuatItem } from './types';

export const ExportProductSlice = featureSlice('ExportProduct', PREFIX, 'EXPORT_PRODUCT', {
  listChiNhanh: [] as ChiNhanh[],
  listXuat: emptyPage<ListXuatItem>(),
});
