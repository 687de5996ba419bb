import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import type { ChiNhanh } from '../types';
import { DeliverAndReceiveSlice } from './slice';
import { type DeliverList, type GiaoNhanItem, idOfHandOver } from './types';

const slices = [DeliverAndReceiveSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      DeliverAndReceive: undefined;
      CreateDeliverAndReceive: { chiNhanh?: ChiNhanh } | undefined;
      /** Handover, with the department that its list was filtered by. */
      UpdateDeliverAndReceive: GiaoNhanItem & Pick<DeliverList, 'maBoPhan'>;
    }
  }
}

export const deliverAndReceive: Feature = {
  key: 'warehouse/productInventory/deliver',
  slices,
  menus: {
    HomeProductInventory: [
      {
        place: 2,
        label: texts.deliverAndReceive,
        iconName: 'swap-vertical-outline',
        screen: 'DeliverAndReceive',
      },
    ],
  },
  routes: {
    DeliverAndReceive: () => import('./screens/DeliverAndReceive'),
    CreateDeliverAndReceive: () => import('./screens/CreateDeliverAndReceive'),
    UpdateDeliverAndReceive: () => import('./screens/UpdateDeliverAndReceive'),
  },
  records: {
    CreateDeliverAndReceive: () => 'new',
    // Includes the quantity, as two handovers of a day may differ in nothing else.
    UpdateDeliverAndReceive: handOver => [...idOfHandOver(handOver), handOver.soLuong_SanPham],
  },
};
