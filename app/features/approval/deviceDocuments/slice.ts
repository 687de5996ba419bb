import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { DieuChuyenThietBiItem, PhieuXuatThietBiItem } from './types';

export const DeviceTransferSlice = featureSlice('DeviceTransfer', {
  listChiNhanh: [] as ChiNhanh[],
  listTransfer: emptyPage<DieuChuyenThietBiItem>(),
  listExportBill: emptyPage<PhieuXuatThietBiItem>(),
});
