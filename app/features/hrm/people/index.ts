import { navigate } from '@/navigation/NavigationService';

import type { Feature } from '../../manifest';
import type { HrmEntry, HrmTab } from './tabs';

declare global {
  namespace App {
    interface Routes {
      /** `screen` is the tab to show; `data` comes from a notification. */
      Hrm: { screen?: HrmTab; data?: HrmEntry } | undefined;
      HrmList: undefined;
    }
  }
}

/** The way into the staff network, and its people. */
export const people: Feature = {
  key: 'hrm/people',
  routes: {
    Hrm: () => import('./screens/Hrm'),
    HrmList: () => import('./screens/HrmList'),
  },
  functions: [{ name: 'Mạng xã hội', screen: 'Hrm', image: 'iconHrm' }],
  openTile: { HrmChatList: () => navigate('Hrm', { screen: 'HrmChatList' }) },
  notifications: {
    push: [{ has: 'HRM_', route: 'Hrm', params: ({ dataRoute }) => ({ data: { dataRoute } }), delay: 1000 }],
    list: [{ has: 'HRM_', route: 'Hrm', params: ({ maNS, dataRoute }) => ({ data: { maNS, dataRoute } }) }],
  },
};
