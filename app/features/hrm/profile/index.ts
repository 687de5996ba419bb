import { navigate } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';

import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      HrmDetail: { data: { maNSID: number; maNS?: string } };
    }
  }
}

/** Somebody's personnel record. */
export const profile: Feature = {
  key: 'hrm/profile',
  routes: { HrmDetail: () => import('./screens/HrmDetail') },
  openTile: {
    HrmDetail: () =>
      navigate('HrmDetail', { data: { maNSID: AppStore.getState().AuthReducer.user!.maNSID! } }),
  },
};
