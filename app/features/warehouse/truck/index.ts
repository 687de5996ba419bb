import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { TruckSlice } from './slice';
import { texts } from './texts';
import type { TruckBill, TruckItem } from './types';

const slices = [TruckSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      truck: typeof texts;
    }
    interface Routes {
      ListTruck: undefined;
      /** With the truck as the list has told of it. */
      TruckDetail: TruckItem;
      TruckCreate: undefined;
      /** Without a truck the bill can only be looked at. */
      DetailBill: { soPhieuXuat: string; objectExport: TruckBill; type?: string; truckID?: number };
      TruckReport: undefined;
    }
  }
}

/** Trucks are let in and out at the gate, with their photos and delivery bills. */
export const truck: Feature = {
  key: 'warehouse/truck',
  slices,
  texts: { truck: texts },
  routes: {
    ListTruck: () => import('./screens/ListTruck'),
    TruckDetail: () => import('./screens/TruckDetail'),
    TruckCreate: () => import('./screens/TruckCreate'),
    DetailBill: () => import('./screens/DetailBill'),
    TruckReport: () => import('./screens/TruckReport'),
  },
  records: {
    TruckDetail: ({ id }) => id,
    DetailBill: ({ soPhieuXuat, truckID }) => [truckID, soPhieuXuat],
  },
  functions: [{ name: 'Xe ra vào', screen: 'ListTruck', image: 'iconTruck' }],
};
