import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { BangTinhItem, OpenPlan, VatTuItem } from './types';

export const BusinessPlanSlice = featureSlice('BusinessPlan', {
  listBangTinh: emptyPage<BangTinhItem>(),
  listChiNhanh: [] as ChiNhanh[],
  /** The open plan. It is in the slice because its materials have their own screen. */
  bangTinh: undefined as OpenPlan | undefined,
  bangTinhGiaThanh_ChiTiet: [] as VatTuItem[],
});
