import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DangKySuDungItem } from './types';

export const IdeasSubscriptionSlice = featureSlice(
  'IdeasSubscription',
  {
    data: emptyPage<DangKySuDungItem>(),
  },
  { creators: 'IdeasSUB' },
);
