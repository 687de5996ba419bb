import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { HomeApprovalSlice } from './slice';

const slices = [HomeApprovalSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      Approval: typeof texts;
    }
    interface Routes {
      HomeApproval: undefined;
    }
  }
}

/** Where every approval begins: who may decide what, and the way to each area. */
export const hub: Feature = {
  key: 'approval/hub',
  slices,
  texts: { Approval: texts },
  routes: { HomeApproval: () => import('./screens/HomeApproval') },
  functions: [{ name: 'Phê duyệt', screen: 'HomeApproval', image: 'iconApproval' }],
};
