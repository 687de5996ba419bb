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
      /** Truck as returned with the list. */
      TruckDetail: TruckItem;
      TruckCreate: undefined;
      /** Without `truck` the bill is read-only. */
      DetailBill: { soPhieuXuat: string; objectExport: TruckBill; type?: string; truck?: TruckItem };
      TruckReport: undefined;
    }
  }
}

/** Trucks that are let in and out at the gate, with their photos and delivery bills. */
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
    DetailBill: ({ soPhieuXuat, truck: into }) => [into?.id, soPhieuXuat],
  },
  functions: [{ name: 'Xe ra vào', screen: 'ListTruck', image: 'iconTruck' }],
};
