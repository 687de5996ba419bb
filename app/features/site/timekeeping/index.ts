import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ChamCongSlice } from './slice';

const slices = [ChamCongSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ChamCong: undefined;
    }
  }
}

/** People clock in and out with their phones, on the company's own networks. */
export const timekeeping: Feature = {
  key: 'site/timekeeping',
  slices,
  routes: { ChamCong: () => import('./screens/ChamCong') },
  functions: [{ name: 'Chấm công', screen: 'ChamCong', image: 'iconTimekeeping' }],
};
