import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { BoPhan, ChiNhanh, TrafficLightItem } from './types';

export const TrafficLightSlice = featureSlice('TrafficLight', {
  listTrafficLight: emptyPage<TrafficLightItem>(),
  listChiNhanh: [] as ChiNhanh[],
  listBoPhan: [] as BoPhan[],
});
