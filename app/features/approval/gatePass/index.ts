import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { GatePassSagas } from './sagas';
import { GatePassSlice } from './slice';

const slices = { Cat_RaCong_Reducer: GatePassSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      Cat_PhieuRaCong: undefined;
      PhieuRaCong_Detail: { id_PhieuXuat_RaCong: number | string };
    }
  }
}

export const gatePass: Feature = {
  key: 'approval/gatePass',
  slices,
  watchers: GatePassSagas,
  routes: {
    Cat_PhieuRaCong: () => import('./screens/GatePasses'),
    PhieuRaCong_Detail: () => import('./screens/GatePass'),
  },
};
