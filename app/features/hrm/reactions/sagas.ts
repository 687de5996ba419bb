import type { PayloadOf } from '@/store/actions';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, sliceWorker } from '@/store/workers';

import { handOverResults } from '../handOverResults';
import { changePost } from '../posts/lists';
import { HrmSlice } from '../slice';
import type { HrmPost } from '../types';
import * as actions from './actions';
import * as services from './services';

/** The last reaction of each post that is on its way. */
const turns = new Map<number, Promise<HrmPost | undefined>>();

/** One after another for each post, and of several quick taps only the last: it is the one that has to stay. */
async function reactInTurn(reaction: actions.Reaction) {
  const { idPost } = reaction;
  const send = async () => {
    if (turns.get(idPost) !== turn) return undefined;
    const { results } = (await services.react(reaction)).data;
    changePost(idPost, held => results ?? { ...held, yourReaction: reaction.idReaction });
    return results;
  };
  const turn: Promise<HrmPost | undefined> = Promise.resolve(turns.get(idPost)).then(send, send);
  turns.set(idPost, turn);
  try {
    return await turn;
  } finally {
    if (turns.get(idPost) === turn) turns.delete(idPost);
  }
}

const react = asideWorker<PayloadOf<typeof actions.onReactionHrm_Post>>(
  HrmSlice,
  function* ({ data, onSuccess, onDone }) {
    let post: HrmPost | undefined;
    try {
      post = yield* call(reactInTurn, data);
      if (post) answer(onSuccess, post);
    } finally {
      answer(onDone, post);
    }
  },
);

export const ReactionSagas: WatcherList = [
  latest(
    actions.onReactionHrm_Post,
    // The post may be out of sight when its reaction goes back to what it was.
    action => react(action, true),
    ({ data }) => data.idPost,
  ),
  latest(actions.getHrm_ListReaction, sliceWorker(HrmSlice, handOverResults(services.getReactions))),
];
