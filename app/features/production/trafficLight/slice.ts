import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type BoPhan, type ChiNhanh, PREFIX, type TrafficLightItem } from './types';

export const TrafficLightSlice = featureSlice('TrafficLight', PREFIX, 'TRAFFIC_LIGHT', {
  listTrafficLight: emptyPage<TrafficLightItem>(),
  listChiNhanh: [] as ChiNhanh[],
  listBoPhan: [] as BoPhan[],
});
