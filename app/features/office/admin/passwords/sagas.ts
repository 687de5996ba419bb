/*
 * Ties the two password actions to their service calls. The reset runs through `sliceWorker` with
 * `AdminPasswordSlice`; the search uses `quietWorker`, which isn't given the slice.
 */
import { latest, send, type WatcherList } from '@/store/watchers';
import { handOver, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AdminPasswordSlice } from './slice';

export const AdminPasswordSagas: WatcherList = [
  latest(actions.searchUser, quietWorker(handOver(({ keyword }) => services.searchUser(keyword)))),
  send(
    actions.submitResetPassword,
    sliceWorker(
      AdminPasswordSlice,
      handOver(({ users }) => services.resetPassword(users)),
    ),
  ),
];
