/*
 * Creates the store slice for trucks, whose list starts as an empty page.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { TruckItem } from './types';

export const TruckSlice = featureSlice('ListTruck', {
  listTruck: emptyPage<TruckItem>(),
});
