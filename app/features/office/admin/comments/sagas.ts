/*
 * Loads pages of pending comments and carries out the decisions on them. Both kinds of worker read
 * the list from the store again after their request, so that what changed meanwhile isn't
 * overwritten.
 */
import { call, put, select } from '@/store/effects';
import { mergePage } from '@/store/fetchPage';
import { requestKeyOf } from '@/store/pagedList';
import { deletes, latest, transitions, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { withoutComment, withPage } from './pendingComments';
import * as requests from './requests';
import { AdminCommentSlice } from './slice';

const pending = (state: App.State) => state.AdminCommentReducer.data;

/**
 * Number of comments at which the next page is loaded: so few don't fill the screen, so the user couldn't
 * scroll to load more.
 */
const SHORT = 5;

/**
 * Builds the worker for either decision; they differ in the request alone. The comment leaves the
 * list after the request has succeeded.
 */
const decide = (send: (id: number) => Promise<unknown>) =>
  sliceWorker<{ id: number }>(AdminCommentSlice, function* ({ id }) {
    yield* call(send, id);
    const data = withoutComment(yield* select(pending), id);
    yield* put(actions.updateAdminCommentState({ data }));
    // Tests for exactly 5 and 0: going from 6 to 5 loads a page, 4 to 1 don't ask again, and an
    // emptied list does.
    if (data.next && [SHORT, 0].includes(data.results.length)) yield* put(actions.getComments(true));
  });

const acceptComment = decide(requests.acceptComment);
const deleteComment = decide(requests.deleteComment);

const id = (payload: { id: number }) => payload.id;

export const AdminCommentSagas: WatcherList = [
  latest(
    actions.getComments,
    sliceWorker(AdminCommentSlice, function* ({ loadMore }) {
      const asked = yield* select(pending);
      // Stops at the end of the list; a reload from page 1 goes ahead regardless.
      if (loadMore && !asked.next) return;
      const { data } = yield* call(requests.getPendingComments, loadMore ? asked.page + 1 : 1);
      const now = yield* select(pending);
      const list = withPage(asked, now, yield* mergePage(asked, data.results, loadMore));
      // The key is that of a first-page request whichever page came, so it stays the same as the
      // list grows.
      const answers = requestKeyOf(actions.getComments());
      yield* put(actions.updateAdminCommentState({ data: { ...list, requestKey: answers } }));
    }),
  ),
  transitions(actions.onAcceptComment, acceptComment, 'same', id),
  deletes(actions.onDeleteComment, deleteComment),
];
