import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { DieuChuyenThietBiItem, PhieuXuatThietBiItem } from './types';

export const DeviceTransferSlice = featureSlice('DeviceTransfer', PREFIX, 'DEVICE_TRANSFER', {
  listChiNhanh: [] as ChiNhanh[],
  listTransfer: emptyPage<DieuChuyenThietBiItem>(),
  listExportBill: emptyPage<PhieuXuatThietBiItem>(),
});
