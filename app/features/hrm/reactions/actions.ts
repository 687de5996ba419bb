import { actionsOf } from '@/store/actions';

import { type HrmPost, PREFIX, type ReactionEntry } from '../types';
import { withData } from '../withData';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ReactionSagas);

export interface Reaction {
  idPost: number;
  typePost: string;
  /** 1 to 6; 0 takes it back. */
  idReaction: number;
}

export const onReactionHrm_Post = action(
  'HRM_REACTION_POST',
  (data: Reaction, onSuccess?: (post: HrmPost) => void, onDone?: (post?: HrmPost) => void) => ({
    data,
    onSuccess,
    onDone,
  }),
);
export const getHrm_ListReaction = action(
  'HRM_GET_LIST_REACTION',
  withData<Omit<Reaction, 'idReaction'>, readonly ReactionEntry[]>,
);
