import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { NuoiPiSlice } from './slice';

const slices = [NuoiPiSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      NuoiPi: undefined;
      CreateNuoiPi: undefined;
      NuoiPi_Detail: { id_NuoiPi: number };
      NuoiPi_LoiThuongGap: undefined;
      CreateLoiThuongGap: undefined;
      NuoiPi_Chot: undefined;
      NuoiPi_ChotDetail: { id_Chot: number; tenChot: string };
      BangXepHangPi: { id_Chot: number };
    }
  }
}

/** "Pi" is a common fund, fed with small amounts for small violations and closed from time to time. */
export const pi: Feature = {
  key: 'engagement/pi',
  slices,
  routes: {
    NuoiPi: () => import('./screens/NuoiPi'),
    CreateNuoiPi: () => import('./screens/CreateNuoiPi'),
    NuoiPi_Detail: () => import('./screens/NuoiPi_Detail'),
    NuoiPi_LoiThuongGap: () => import('./screens/NuoiPi_LoiThuongGap'),
    CreateLoiThuongGap: () => import('./screens/CreateLoiThuongGap'),
    NuoiPi_Chot: () => import('./screens/NuoiPi_Chot'),
    NuoiPi_ChotDetail: () => import('./screens/NuoiPi_ChotDetail'),
    BangXepHangPi: () => import('./screens/BangXepHangPi'),
  },
  functions: [{ name: 'Nuôi Pi', screen: 'NuoiPi', image: 'nuoiPi' }],
};
