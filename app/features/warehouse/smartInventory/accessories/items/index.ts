import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      KhoPL_ItemDetail: { id_ItemDetail: number };
      /** The empty cartons that have no label yet. */
      KhoPL_DanMaThung: { id_Carton: number[] };
    }
  }
}

/** One lot of an accessory, and the labels of lots and cartons. */
export const items: Feature = {
  key: 'warehouse/smartInventory/accessories/items',
  routes: {
    KhoPL_ItemDetail: () => import('./screens/KhoPL_ItemDetail'),
    KhoPL_DanMaThung: () => import('./screens/KhoPL_DanMaThung'),
  },
};
