import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DeNghiItem } from './types';

export const PaymentOrderSlice = featureSlice('PaymentOrder', {
  listDeNghi: emptyPage<DeNghiItem>(),
});
