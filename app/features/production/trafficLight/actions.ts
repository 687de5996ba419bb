import { actionsOf } from '@/store/actions';

import { PREFIX, TrafficLightSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).TrafficLightSagas);

export const { trafficLightReceivedDataSuccess } = TrafficLightSlice.actions;

export const getListTrafficLightStart = action(
  'GET_LIST_TRAFFIC_LIGHT_START',
  (param: T.TrafficLightFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getTrafficLightDetail = action('GET_TRAFFIC_LIGHT_DETAIL', (param: T.TrafficLightId) => ({
  param,
}));

/** The choices of the form, and the defects to tick. */
export const getDataCreateTrafficLight = action(
  'GET_DATA_CREATE_TRAFFIC_LIGHT',
  (param: T.CreateQuery, onSuccess: (reply: T.CreateData) => void) => ({ param, onSuccess }),
);

export const postDataCreateTrafficLight = action(
  'POST_DATA_CREATE_TRAFFIC_LIGHT',
  (param: T.NewTrafficLight, onSuccess: () => void) => ({ param, onSuccess }),
);

export const putDataTrafficLightDetail = action(
  'PUT_DATA_TRAFFIC_LIGHT_DETAIL',
  (param: T.ChangedTrafficLight, onSuccess: () => void) => ({ param, onSuccess }),
);
