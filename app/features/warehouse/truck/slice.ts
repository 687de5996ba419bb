import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX, type TruckItem } from './types';

export const TruckSlice = featureSlice('ListTruck', PREFIX, 'LIST_TRUCK', {
  listTruck: emptyPage<TruckItem>(),
});
