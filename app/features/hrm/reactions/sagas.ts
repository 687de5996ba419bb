import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { backgroundWorker } from '@/store/workers';

import { changePost, reactionsIn, withReactions } from '../posts/lists';
import { HrmSlice } from '../slice';
import * as actions from './actions';
import { askReactions, react } from './requests';

/** The last reaction of each post that is on its way. */
const turns = new Map<number, Promise<void>>();

/** The reaction is stored, also where it can't be read how many there are by now. */
async function countReactions(post: Omit<actions.Reaction, 'idReaction'>) {
  const { maNS } = AppStore.getState().AuthReducer.user ?? {};
  const entries = await askReactions(post).catch(() => undefined);
  if (entries) changePost(post.idPost, held => ({ ...held, ...reactionsIn(entries.data, maNS) }));
}

/** One after another for each post, and of several quick taps only the last: it is the one that has to stay. */
async function reactInTurn(reaction: actions.Reaction) {
  const { idPost, typePost, idReaction } = reaction;
  const send = async () => {
    if (turns.get(idPost) !== turn) return;
    const { results } = (await react(reaction)).data;
    changePost(idPost, held => ({ ...withReactions(results ?? held, held), yourReaction: idReaction }));
    await countReactions({ idPost, typePost });
  };
  const turn: Promise<void> = Promise.resolve(turns.get(idPost)).then(send, send);
  turns.set(idPost, turn);
  try {
    await turn;
  } finally {
    if (turns.get(idPost) === turn) turns.delete(idPost);
  }
}

const reacts = backgroundWorker<PayloadOf<typeof actions.onReactionHrm_Post>>(HrmSlice, function* ({ data }) {
  yield* call(reactInTurn, data);
});

export const ReactionSagas: WatcherList = [
  latest(
    actions.onReactionHrm_Post,
    // The post may be out of sight when its reaction goes back to what it was.
    action => reacts(action, 'updates'),
    ({ data }) => data.idPost,
  ),
];
