/*
 * Sets up the state for transfer notes: the warehouses to choose from and the paged list, both
 * empty at first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoItem } from '../types';
import type { PhieuXuatChuyenItem } from './types';

export const ConvertSlice = featureSlice('KhoNL_XuatChuyenMa_', {
  listKho: [] as KhoItem[],
  listPhieuXuatChuyen: emptyPage<PhieuXuatChuyenItem>(),
});
