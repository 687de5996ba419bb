import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { DeNghiItem } from './types';

export const PaymentOrderSlice = featureSlice('PaymentOrder', PREFIX, 'PAYMENT_ORDER', {
  listDeNghi: emptyPage<DeNghiItem>(),
});
