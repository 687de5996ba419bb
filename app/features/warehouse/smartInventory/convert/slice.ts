import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoItem, PREFIX } from '../types';
import type { PhieuXuatChuyenItem } from './types';

export const ConvertSlice = featureSlice('Convert', PREFIX, 'CONVERT', {
  listKho: [] as KhoItem[],
  listPhieuXuatChuyen: emptyPage<PhieuXuatChuyenItem>(),
});
