import { actionsOf } from '@/store/actions';

import { PREFIX, type TrafficLightFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TrafficLightSagas);

export const getListTrafficLightStart = action(
  'GET_LIST_TRAFFIC_LIGHT_START',
  (param: TrafficLightFilter, loadMore: boolean) => ({ param, loadMore }),
);
