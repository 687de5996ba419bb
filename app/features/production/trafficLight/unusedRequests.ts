/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { lightOf } from './requests';
import { TrafficLightSlice } from './slice';
import type { NewTrafficLight, TrafficLightId } from './types';

const { updates } = requestsOf('app/features/trafficLight/', TrafficLightSlice);

export const putDataTrafficLightDetail = updates(
  'PUT_DATA_TRAFFIC_LIGHT_DETAIL',
  (light: TrafficLightId & Partial<NewTrafficLight>) => request<unknown>(lightOf(light), 'put', light),
);
