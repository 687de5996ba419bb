import type { Feature } from '@/features/manifest';

import { cuttingRights } from '../texts';

declare global {
  namespace App {
    interface Texts {
      CuttingPhanQuyen: typeof cuttingRights;
    }
    interface Routes {
      CuttingPhanQuyenList: undefined;
    }
  }
}

/** Permissions of the users in the cutting room: an empty table, as the back end doesn't provide them yet. */
export const rights: Feature = {
  key: 'production/cutting/rights',
  texts: { CuttingPhanQuyen: cuttingRights },
  routes: { CuttingPhanQuyenList: () => import('./screens/CuttingPhanQuyenList') },
};
