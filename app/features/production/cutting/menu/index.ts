/*
 * Registers the cutting menu: its texts, a route whose screen is imported on demand, and the entry
 * that leads to it. The global declarations give the same keys their types.
 */
import type { Feature } from '@/features/manifest';

import { cutParts } from '../texts';

declare global {
  namespace App {
    interface Texts {
      CuttingBanThanhPham: typeof cutParts;
    }
    interface Routes {
      CuttingMenu: undefined;
    }
  }
}

/** The way into the cutting room. */
export const menu: Feature = {
  key: 'production/cutting/menu',
  texts: { CuttingBanThanhPham: cutParts },
  routes: { CuttingMenu: () => import('./screens/CuttingMenu') },
  functions: [{ name: 'Phòng cắt', screen: 'CuttingMenu', image: 'iconCutting' }],
};
