/*
 * Registers the screen for pending comments with its slice, route and state type.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AdminCommentSlice } from './slice';

const slices = [AdminCommentSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      AdminComment: undefined;
    }
  }
}

export const comments: Feature = {
  key: 'office/admin/comments',
  slices,
  routes: {
    // The screen's module is loaded when this function is called, not together with the manifest.
    AdminComment: () => import('./screens/AdminComment'),
  },
};
