import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      KhoPL_ItemDetail: { id_ItemDetail: number };
      /** IDs of empty cartons that have no label yet. */
      KhoPL_DanMaThung: { id_Carton: number[] };
    }
  }
}

/** Items of accessories (each is one lot), and the labels of items and cartons. */
export const items: Feature = {
  key: 'warehouse/smartInventory/accessories/items',
  routes: {
    KhoPL_ItemDetail: () => import('./screens/KhoPL_ItemDetail'),
    KhoPL_DanMaThung: () => import('./screens/KhoPL_DanMaThung'),
  },
};
