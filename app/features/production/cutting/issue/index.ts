import type { Feature } from '@/features/manifest';

import { issue as texts } from '../texts';

declare global {
  namespace App {
    interface Texts {
      CuttingCapBTP: typeof texts;
    }
    interface Routes {
      CuttingCapBTP: undefined;
      CuttingCapBTPBasketList: { id_GioPhoiKien: number; id_ThuTuTrai: number };
    }
  }
}

/** Issues cut parts to the sewing lines, basket by basket. */
export const issue: Feature = {
  key: 'production/cutting/issue',
  texts: { CuttingCapBTP: texts },
  routes: {
    CuttingCapBTP: () => import('./screens/CuttingCapBTP'),
    CuttingCapBTPBasketList: () => import('./screens/CuttingCapBTPBasketList'),
  },
};
