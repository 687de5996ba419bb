/*
 * Registers the screen of pending comments with its slice, and adds the slice's state and the
 * screen's route to the global `App` types.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { AdminCommentSlice } from './slice';

const slices = { AdminCommentReducer: AdminCommentSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminComment: undefined;
    }
  }
}

export const comments: Feature = {
  key: 'admin/comments',
  slices,
  routes: {
    AdminComment: () => import('./screens/AdminComment'),
  },
};
