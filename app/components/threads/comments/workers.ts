import type { AxiosResponse } from 'axios';

import type { PayloadOf } from '@/store/actions';
import { AppStore } from '@/store/AppStore';
import type { AppAction } from '@/store/createReducer';
import { call, optional, put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { recordList } from '@/store/recordList';
import { deletes, latest, sends, spawnUntilSignOut, type WatcherList } from '@/store/watchers';
import { backgroundWorker, invokeCallback, sliceWorker } from '@/store/workers';

import { isThere } from '../lost';
import type { CommentActions } from './actions';
import { saidBy, withNewestPage, withoutComment, withReplies } from './thread';
import type { CommentThread, ThreadComment, WrittenComment } from './types';

type Comments = Promise<AxiosResponse<{ results: ThreadComment[] }>>;

interface Options {
  slice: Pick<FeatureSlice, 'signals'>;
  /** Where the slice holds the thread. */
  read: (state: App.State) => CommentThread;
  write: (changed: Partial<CommentThread>) => AppAction;
  services: {
    getComments: (id: number, page: number) => Comments;
    getReplies: (comment: number) => Comments;
    addComment: (id: number, comment: WrittenComment) => Promise<AxiosResponse<unknown>>;
    deleteComment: (comment: number) => Promise<AxiosResponse<unknown>>;
  };
}

/** Workers for `commentActions`. Loading and sending comments doesn't block the screen. */
export function commentWorkers(
  actions: CommentActions,
  { slice, read, write, services }: Options,
): WatcherList {
  const held = () => read(AppStore.getState());
  const store = (changed: Partial<CommentThread>) => void AppStore.dispatch(write(changed));
  /** Changes the current thread; does nothing if the user has opened another record. */
  const change = (id: number | undefined, next: (thread: CommentThread) => CommentThread) => {
    if (held().comments.of !== id) return;
    const { comments, childComments } = next(held());
    store({ comments, childComments });
  };
  const threads = recordList(
    state => read(state).comments,
    comments => write({ comments }),
  );

  function* loadComments({ id, loadMore, onSuccess }: PayloadOf<typeof actions.getComments>) {
    if (loadMore && !held().comments.next) return;
    const list = yield* threads.load(id, loadMore, page => services.getComments(id, page));
    if (!list) return;
    // The replies are read again too, once somebody wants to see them.
    if (!loadMore) store({ childComments: {} });
    invokeCallback(onSuccess);
  }

  /**
   * Reloads the first page to show a comment that has been sent. Uses a request of its own, as the list's is
   * cancelled when the next page is requested.
   */
  function* showSent(id: number) {
    const newest = yield* optional(call(services.getComments, id, 1));
    if (newest) change(id, thread => withNewestPage(thread, newest.data.results));
    else yield* put(actions.getComments(id));
  }

  return [
    latest(actions.getComments, backgroundWorker(slice, loadComments)),
    latest(
      actions.getChildComments,
      backgroundWorker(slice, function* ({ parent, onSuccess }) {
        const { data } = yield* call(services.getReplies, parent);
        store(withReplies(held(), parent, data.results));
        invokeCallback(onSuccess);
      }),
      ({ parent }) => parent,
    ),
    sends(
      actions.addComment,
      backgroundWorker(slice, function* ({ id, data, lost }) {
        const { parentId, maNS } = data;
        const read = async () => {
          const thread = parentId ? services.getReplies(parentId) : services.getComments(id, 1);
          return (await thread).data.results.map(saidBy(maNS));
        };
        if (!(yield* call(isThere, lost, read))) yield* call(services.addComment, id, data);
        if (held().comments.of !== id) return;
        if (parentId) yield* put(actions.getChildComments(parentId));
        else yield* spawnUntilSignOut(() => showSent(id));
      }),
      ({ id }) => id,
    ),
    deletes(
      actions.deleteComment,
      sliceWorker(slice, function* ({ data, onSuccess }) {
        const { of } = held().comments;
        yield* call(services.deleteComment, data.id);
        change(of, thread => withoutComment(thread, data));
        invokeCallback(onSuccess);
      }),
      ({ data }) => data.id,
    ),
  ];
}
