import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { HomeSlice } from './slice';
import { texts } from './texts';
import type { MenuFunction } from './types';

const slices = { HomeReducer: HomeSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      welcome: typeof texts;
      device: { locationName: string; notLocation: string };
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
  key: 'home',
  slices,
  texts: {
    welcome: texts,
    device: {
      locationName: 'Vị trí thiết bị',
      notLocation: 'Điện thoại chưa khai báo vị trí. Vui lòng quét mã QR của vị trí.',
    },
  },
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
