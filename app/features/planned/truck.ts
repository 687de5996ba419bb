/*
 * Offers trucks as function tile 13, which leads to `ListTruck`, and types that route.
 */
import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      ListTruck: ToCome;
    }
  }
}

/** Trucks. */
export const truck: Feature = {
  key: 'planned/truck',
  functions: [{ id: 13, name: 'Xe ra vào', screen: 'ListTruck', image: AppImages.iconTruck }],
};
