/*
 * Offers the stock as function tile 10, which leads to `HomeInventory`, and types that route as
 * `ToCome`.
 */
import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      HomeInventory: ToCome;
    }
  }
}

export const inventory: Feature = {
  key: 'planned/inventory',
  functions: [{ id: 10, name: 'Kho', screen: 'HomeInventory', image: AppImages.iconInventory }],
};
