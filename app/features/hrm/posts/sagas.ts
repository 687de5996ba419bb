import { cancelledWith } from '@/services/response/responseAs';
import { call, put } from '@/store/effects';
import { creates, deletes, latest, updates, type WatcherList } from '@/store/watchers';
import { backgroundWorker, invokeCallback, sliceWorker } from '@/store/workers';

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
    backgroundWorker(HrmSlice, function* ({ loadMore, data, onDone }) {
      try {
        yield* postsIn(data.status).load(data.maNSCheck, loadMore, iPage => readPosts({ ...data, iPage }));
        if (data.status === HRM_ALL_HISTORY && !loadMore)
          yield* put(updateHrmState({ actionID: { isReloadHistory: false } }));
      } finally {
        invokeCallback(onDone);
      }
    }),
    // The feed goes on loading while the own timeline does.
    ({ data }) => data.status,
  ),
  // No loading overlay: the composer has its own loading indicator, and the user can close it and read on.
  creates(
    actions.onAddHrm_Post,
    backgroundWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { results } = (yield* call(requests.addPost, data)).data;
      if (results) addToLists({ ...results, ...reactionsIn([], undefined) }, data.postToUser);
      invokeCallback(onSuccess);
    }),
  ),
  updates(
    actions.onEditHrm_Post,
    backgroundWorker(HrmSlice, function* ({ data, onSuccess }) {
      const { results } = (yield* call(requests.editPost, data)).data;
      changePost(data.idPost, held => (results ? withReactions(results, held) : held));
      invokeCallback(onSuccess);
    }),
  ),
  deletes(
    actions.onDeleteHrm_Post,
    sliceWorker(HrmSlice, function* ({ data, onSuccess }) {
      yield* call(requests.deletePost, data.id);
      removeFromLists(data.id);
      invokeCallback(onSuccess);
    }),
  ),
];
