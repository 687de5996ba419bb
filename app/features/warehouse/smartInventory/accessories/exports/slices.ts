import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoPL } from '../types';
import type { ListedBill, SupplyOrder } from './types';

const listKho: KhoPL[] = [];

export const SupplySlice = featureSlice('Xuat_SanXuat_', {
  listKho,
  listRequestProviding: emptyPage<SupplyOrder>(),
});

export const AccessoryConvertSlice = featureSlice('XuatChuyenMa_', {
  listKho,
  listPhieuXuat: emptyPage<ListedBill>(),
});

export const InternalSlice = featureSlice('XuatNoiBo_', {
  listKho,
  listPhieuXuat: emptyPage<ListedBill>(),
});
