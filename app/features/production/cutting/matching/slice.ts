import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { BtpMaHangItem } from './types';

export const CuttingBtpSlice = featureSlice('CuttingBtp', PREFIX, 'CUTTING_BTP', {
  data: emptyPage<BtpMaHangItem>(),
});
