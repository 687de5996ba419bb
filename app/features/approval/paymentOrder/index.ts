import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { PaymentOrderSlice } from './slice';
import type { DeNghiId } from './types';

const slices = [PaymentOrderSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      PaymentOrder: undefined;
      /** With the filters of the list it was opened from. */
      PaymentOrderDetail: DeNghiId & { search: string; status: number; loaiXNK_State: number };
    }
  }
}

export const paymentOrder: Feature = {
  key: 'approval/paymentOrder',
  slices,
  menus: {
    HomeApproval: [
      { place: 8, label: texts.paymentOrder, iconName: 'reload-circle-sharp', screen: 'PaymentOrder' },
    ],
  },
  routes: {
    PaymentOrder: () => import('./screens/PaymentOrder'),
    PaymentOrderDetail: () => import('./screens/PaymentOrderDetail'),
  },
};
