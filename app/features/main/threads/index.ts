/*
 * Registers the store slice for drafts, and reports through `unsent` whether any are held.
 */
import { DraftSlice, holdsDrafts } from '@/components/threads/drafts';
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';

const slices = [DraftSlice];

/**
 * Merged into the global `App.State`, so that selectors know this slice's state.
 */
declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

/** Drafts of messages and comments, for all features. */
export const threads: Feature = {
  key: 'main/threads',
  slices,
  unsent: { title: 'Bình luận và trao đổi', isThere: async () => holdsDrafts(), hasOwner: true },
};
