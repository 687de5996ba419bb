/*
 * Makes the actions for the points and comments of an idea. Their sagas are imported dynamically,
 * when the function passed along is called.
 */
import { commentActions } from '@/components/threads/comments/actions';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProposalSagas);

export const getDiemDetailByIdea = action('IDEAS_DETAIL_GET_LIST_DIEM', (id: number, loadMore: boolean) => ({
  id,
  loadMore,
}));
export const comments = commentActions(action, 'IDEAS_DETAIL');
