/*
 * Describes the sample users to the app: their slice, the types of its state and routes, and a
 * list screen that is imported on demand.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { UserSlice } from './slice';

const slices = [UserSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      UserList: undefined;
      /** Isn't built yet. */
      AddUserList: App.ToCome;
    }
  }
}

export const user: Feature = {
  key: 'account/sampleUsers',
  slices,
  routes: { UserList: () => import('./screens/UserListScreen') },
};
