import type { Feature } from '../../../manifest';

declare global {
  namespace App {
    interface Routes {
      KhoPL_ItemDetail: { id_ItemDetail: number };
    }
  }
}

/** One lot of an accessory, with its label. */
export const items: Feature = {
  key: 'smartInventory/accessories/items',
  routes: { KhoPL_ItemDetail: () => import('./screens/KhoPL_ItemDetail') },
};
