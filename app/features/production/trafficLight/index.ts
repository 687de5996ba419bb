import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { TrafficLightSlice } from './slice';
import { texts } from './texts';
import type { TrafficLightItem } from './types';

const slices = [TrafficLightSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      TrafficLightMenu: undefined;
      ListTrafficLight: undefined;
      CreateTrafficLight: undefined;
      TrafficLightDetailView: TrafficLightItem;
    }
    interface Texts {
      trafficLight: typeof texts;
    }
  }
}

/** Inspections along the sewing lines, step by step. */
export const trafficLight: Feature = {
  key: 'production/trafficLight',
  slices,
  texts: { trafficLight: texts },
  routes: {
    TrafficLightMenu: () => import('./screens/TrafficLightMenu'),
    ListTrafficLight: () => import('./screens/ListTrafficLight'),
    CreateTrafficLight: () => import('./screens/CreateTrafficLight'),
    TrafficLightDetailView: () => import('./screens/TrafficLightDetailView'),
  },
  functions: [{ name: 'Đèn tín hiệu chuyền', screen: 'TrafficLightMenu', image: 'iconTrafficLight' }],
};
