import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { DangKySuDungItem } from './types';

export const IdeasSubscriptionSlice = featureSlice('IdeasSUB', PREFIX, 'IDEAS_SUBSCRIPTION', {
  data: emptyPage<DangKySuDungItem>(),
});
