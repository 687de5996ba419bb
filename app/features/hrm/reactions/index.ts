/*
 * Registers the list of reactions as a route, without `idReaction` as it isn't limited to one
 * kind, and imports its screen on demand.
 */
import type { Feature } from '../../manifest';
import type { Reaction } from './actions';

declare global {
  namespace App {
    interface Routes {
      HrmReactionList: { data: Omit<Reaction, 'idReaction'> };
    }
  }
}

/** What people think of posts. */
export const reactions: Feature = {
  key: 'hrm/reactions',
  routes: { HrmReactionList: () => import('./screens/ReactionList') },
};
