import { call, put } from '@/store/effects';
import { cancelledWith } from '@/store/told';
import { adds, deletes, latest, sets, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, sliceWorker } from '@/store/workers';

import { HrmSlice, updateHrmState } from '../slice';
import { HRM_ALL_HISTORY } from '../types';
import * as actions from './actions';
import {
  addToLists,
  changePost,
  postsIn,
  reactionsIn,
  removeFromLists,
  withOwnReactions,
  withReactions,
} from './lists';
import * as requests from './requests';

function readPosts(query: Parameters<typeof requests.getPosts>[0]) {
  const asked = requests.getPosts(query);
  const read = asked.then(({ data: { results }, ...reply }) => ({
    ...reply,
    data: { results: withOwnReactions(results) },
  }));
  return cancelledWith(asked, read);
}

export const PostSagas: WatcherList = [
  latest(
    actions.getHrm_ListPost,
    // Every list shows by itself that it loads, and no other screen of the network is covered for it.
    asideWorker(HrmSlice, function* ({ loadMore, data, onDone }) {
      try {
        yield* postsIn(data.status).load(data.maNSCheck, loadMore, iPage => readPosts({ ...data, iPage }));
        if (data.status === HRM_ALL_HISTORY && !loadMore)
          yield* put(updateHrmState({ actionID: { isReloadHistory: false } }));
      } finally {
        answer(onDone);
      }
    }),
    // The feed goes on loading while the own timeline does.
    ({ data }) => data.status,
  ),
  // The composer shows by itself that it sends: who has left it reads on.
  adds(
    actions.onAddHrm_Post,
    asideWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { results } = (yield* call(requests.addPost, data)).data;
      if (results) addToLists({ ...results, ...reactionsIn([], undefined) }, data.postToUser);
      answer(onSuccess);
    }),
  ),
  sets(
    actions.onEditHrm_Post,
    asideWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { results } = (yield* call(requests.editPost, data)).data;
      changePost(data.idPost, held => (results ? withReactions(results, held) : held));
      answer(onSuccess);
    }),
  ),
  deletes(
    actions.onDeleteHrm_Post,
    sliceWorker(HrmSlice, function* ({ data, onSuccess }) {
      yield* call(requests.deletePost, data.id);
      removeFromLists(data.id);
      answer(onSuccess);
    }),
    ({ data }) => data.id,
  ),
];
