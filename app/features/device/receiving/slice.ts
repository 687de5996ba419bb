import type { Branch } from '@/components/select/BranchField';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ReceivedAsset, ReceivingRecord } from './types';

export const ReceivingSlice = featureSlice('BienBanTiepNhan_', {
  listBienBan_TiepNhan: emptyPage<ReceivingRecord>(),
  listChiNhanh: [] as Branch[],
  /** Machines scanned for the record that is being created. */
  listTaiSan_State: [] as ReceivedAsset[],
});
