/*
 * Registers the menu as a feature: its slice, its texts and the tab that is always visible. The
 * global declarations add the same slice, texts and route to the app-wide types.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { MenuSlice } from './slice';
import { texts } from './texts';

const slices = [MenuSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      menu: typeof texts;
    }
    interface Routes {
      Menu: undefined;
    }
  }
}

export const menu: Feature = {
  key: 'main/menu',
  slices,
  texts: { menu: texts },
  tabs: [
    {
      name: 'Menu',
      position: 6,
      visible: () => true,
      label: 'Menu',
      icon: { set: 'fa', name: 'bars' },
      // Imported on demand, so the screen's module isn't loaded with this one.
      screen: () => import('./screens/MenuTab'),
    },
  ],
};
