/*
 * Makes the action that sends a reaction to a post, and imports the sagas that handle it on
 * demand.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ReactionSagas);

export interface Reaction {
  idPost: number;
  typePost: string;
  /** 1 to 6; 0 takes it back. */
  idReaction: number;
}

export const onReactionHrm_Post = action('HRM_REACTION_POST', (data: Reaction) => ({ data }));
