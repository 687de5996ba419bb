import type { Feature } from '../../manifest';
import { texts } from './texts';
import type { LumOrderItem } from './types';

declare global {
  namespace App {
    interface Texts {
      hiTech: typeof texts;
    }
    interface Routes {
      HiTechHome: undefined;
      LumHome: undefined;
      LumOrders: undefined;
      LumOrderDetail: LumOrderItem;
      // Not built yet; their rows say so.
      LumAcceptance: ToCome;
      LumPrices: ToCome;
      LumReport: ToCome;
      VexHome: ToCome;
    }
  }
}

/** The company's high-tech units and the software they make for it. */
export const hiTech: Feature = {
  key: 'production/hiTech',
  texts: { hiTech: texts },
  routes: {
    HiTechHome: () => import('./screens/HiTechHome'),
    LumHome: () => import('./screens/LumHome'),
    LumOrders: () => import('./screens/LumOrders'),
    LumOrderDetail: () => import('./screens/LumOrderDetail'),
  },
  functions: [{ name: 'Hi-tech', screen: 'HiTechHome', image: 'hiTech' }],
};
