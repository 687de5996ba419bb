import type { PayloadOf } from '@/store/actions';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { asideWorker } from '@/store/workers';

import { changePost, withReactions } from '../posts/lists';
import { HrmSlice } from '../slice';
import * as actions from './actions';
import { react } from './requests';

/** The last reaction of each post that is on its way. */
const turns = new Map<number, Promise<void>>();

/** One after another for each post, and of several quick taps only the last: it is the one that has to stay. */
async function reactInTurn(reaction: actions.Reaction) {
  const { idPost } = reaction;
  const send = async () => {
    if (turns.get(idPost) !== turn) return;
    const { results } = (await react(reaction)).data;
    changePost(idPost, held => {
      const chosen = { ...held, yourReaction: reaction.idReaction };
      return results ? withReactions(results, chosen) : chosen;
    });
  };
  const turn: Promise<void> = Promise.resolve(turns.get(idPost)).then(send, send);
  turns.set(idPost, turn);
  try {
    await turn;
  } finally {
    if (turns.get(idPost) === turn) turns.delete(idPost);
  }
}

const reacts = asideWorker<PayloadOf<typeof actions.onReactionHrm_Post>>(HrmSlice, function* ({ data }) {
  yield* call(reactInTurn, data);
});

export const ReactionSagas: WatcherList = [
  latest(
    actions.onReactionHrm_Post,
    // The post may be out of sight when its reaction goes back to what it was.
    action => reacts(action, 'sets'),
    ({ data }) => data.idPost,
  ),
];
