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

/** Who may do what in the cutting room: a frame, as long as no back end tells. */
export const rights: Feature = {
  key: 'production/cutting/rights',
  texts: { CuttingPhanQuyen: cuttingRights },
  routes: { CuttingPhanQuyenList: () => import('./screens/CuttingPhanQuyenList') },
};
