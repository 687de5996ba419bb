import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { PhieuXuatKhoItem } from './types';

export const SupplyBillSlice = featureSlice('SupplyBill', PREFIX, 'SUPPLY_BILL', {
  listKho: [] as KhoItem[],
  listPhieuXuatKho: emptyPage<PhieuXuatKhoItem>(),
  listTheKhoCuon_Suggest: emptyPage<TheKhoCuonItem>(),
});
