import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { HomeSagas } from './sagas';
import { HomeSlice } from './slice';
import type { MenuFunction } from './types';

const slices = { HomeReducer: HomeSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      Home: { func?: Partial<MenuFunction>; updatePassword?: unknown; screen?: string } | undefined;
    }
  }
}

export const home: Feature = {
  key: 'home',
  slices,
  watchers: HomeSagas,
  routes: { Home: () => import('./screens/Home') },
};
