import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { updateHrmState } from '../slice';
import type { HrmPost, UnsentPost } from '../types';

/** What a composer writes: a new post on somebody's timeline or page, or a post in place of the one there. */
interface Target {
  postToUser: string;
  editData: HrmPost | null;
}

const keyOf = ({ postToUser, editData }: Target) => (editData ? `post ${editData.id}` : postToUser);

/** Holds what was being written when its list closed, until the writer opens a composer for the same again. */
export function keepUnsent(target: Target, unsent: UnsentPost) {
  const { AuthReducer, HrmReducer } = AppStore.getState();
  // Signing out closes the list too, and the phone may go on to a colleague.
  if (!AuthReducer.user) return;
  dispatch(updateHrmState({ unsentPosts: [...HrmReducer.unsentPosts, { of: keyOf(target), unsent }] }));
}

export function takeUnsent(target: Target): UnsentPost | undefined {
  const { unsentPosts } = AppStore.getState().HrmReducer;
  const found = unsentPosts.find(({ of }) => of === keyOf(target));
  if (found) dispatch(updateHrmState({ unsentPosts: unsentPosts.filter(entry => entry !== found) }));
  return found?.unsent;
}
