/*
 * Pairs the two password actions with their workers: the search calls its service and answers
 * `onSuccess` itself, while the reset leaves the answer to `handOver` and is bound to the slice.
 */
import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AdminPasswordSlice } from './slice';

export const AdminPasswordSagas: WatcherList = [
  latest(
    actions.searchUser,
    quietWorker(function* ({ keyword, onSuccess }) {
      const { data } = yield* call(services.searchUser, keyword);
      answer(onSuccess, data);
    }),
  ),
  send(
    actions.submitResetPassword,
    sliceWorker(
      AdminPasswordSlice,
      handOver(({ users }) => services.resetPassword(users)),
    ),
  ),
];
