/*
 * Registers the entry to the warehouses: its slice, its texts, the function that opens the first
 * menu, and the two menu screens. The global declarations give the same slice and routes their
 * types.
 */
import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { SmartInventorySlice } from './slice';

/**
 * The key is the name under which screens read this state, as `state.SmartInventoryReducer`; the
 * global type follows from it.
 */
const slices = { SmartInventoryReducer: SmartInventorySlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      smartInventory: typeof texts;
    }
    interface Routes {
      HomeInventory: undefined;
      SmartInventory: undefined;
      TheKhoCuon: ToCome;
    }
  }
}

/** Leads to all warehouses; each adds its own tile, and the features of the fabric rolls their rows. */
export const hub: Feature = {
  key: 'smartInventory/hub',
  slices,
  texts: { smartInventory: texts },
  functions: [{ id: 10, name: 'Kho', screen: 'HomeInventory', image: AppImages.iconInventory }],
  menus: {
    HomeInventory: [
      { place: 1, label: 'Nguyên liệu', imageAssets: AppImages.kho_nguyen_lieu, screen: 'SmartInventory' },
    ],
  },
  routes: {
    // Imported inside a function, so the screen's module is loaded only when that is called.
    HomeInventory: () => import('./screens/HomeInventory'),
    SmartInventory: () => import('./screens/SmartInventory'),
  },
};
