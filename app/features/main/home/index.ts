import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { HomeSlice } from './slice';
import { texts } from './texts';
import type { MenuFunction } from './types';

const slices = [HomeSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      welcome: typeof texts;
    }
    interface Routes {
      /** `screen` is the tab to show, with its own `params`. */
      Home:
        | { func?: Partial<MenuFunction>; updatePassword?: unknown; screen?: string; params?: object }
        | undefined;
    }
  }
}

export const home: Feature = {
  key: 'main/home',
  slices,
  texts: { welcome: texts },
  routes: { Home: () => import('./screens/MainScreen') },
  tabs: [
    {
      name: 'Home',
      position: 4,
      visible: () => true,
      label: 'Trang chủ',
      icon: { set: 'fa', name: 'home', grow: 2 },
      screen: () => import('./screens/HomeTab'),
    },
  ],
};
