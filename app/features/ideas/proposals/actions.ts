import { commentActions } from '@/components/threads/comments/actions';
import { actionsOf } from '@/store/actions';

import { pageOf } from '../readPage';
import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProposalSagas);

export interface IdeasQuery {
  /** "all", "da_duyet", "cho_duyet", "me" or "chi_nhanh". */
  type: string;
  /** Empty for all units. */
  maChiNhanh: string;
}

export const getListIdeas = action('IDEAS_GET_LIST', pageOf<IdeasQuery>);
export const getDiemDetailByIdea = action('IDEAS_DETAIL_GET_LIST_DIEM', (id: number, loadMore: boolean) => ({
  id,
  loadMore,
}));
export const comments = commentActions(action, 'IDEAS_DETAIL');
