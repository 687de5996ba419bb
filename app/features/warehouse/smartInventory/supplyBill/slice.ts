/*
 * Holds the warehouses for the filter and two paged lists, bills and suggested rolls, which start
 * out as empty pages.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { SuggestedRoll } from '../documents/types';
import type { KhoItem } from '../types';
import type { PhieuXuatKhoItem } from './types';

export const SupplyBillSlice = featureSlice('SupplyBill', {
  listKho: [] as KhoItem[],
  listPhieuXuatKho: emptyPage<PhieuXuatKhoItem>(),
  listTheKhoCuon_Suggest: emptyPage<SuggestedRoll>(),
});
