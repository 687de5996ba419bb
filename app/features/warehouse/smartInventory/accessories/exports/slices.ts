import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoPL, PREFIX } from '../types';
import type { ExportBill, SupplyOrder } from './types';

const listKho: KhoPL[] = [];

export const SupplySlice = featureSlice('Supply', PREFIX, 'EXPORT_INVENTORY', {
  listKho,
  listRequestProviding: emptyPage<SupplyOrder>(),
});

export const ConvertSlice = featureSlice('Convert', PREFIX, 'CONVERT_ITEM_DETAIL', {
  listKho,
  listPhieuXuat: emptyPage<ExportBill>(),
});

export const InternalSlice = featureSlice('Internal', PREFIX, 'EXPORT_INTERNAL_TRANSFER', {
  listKho,
  listPhieuXuat: emptyPage<ExportBill>(),
});
