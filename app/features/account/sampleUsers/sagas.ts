/*
 * Carries out the sample users' actions: each worker calls its request, tells the caller through
 * `onSuccess` and puts the outcome into the slice. Failures take one path, through `userWorker`.
 */
import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { creates, deletes, latest, updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker } from '@/store/workers';

import {
  addUser,
  deleteUser,
  getListUser,
  updateUser,
  type UserChange,
  userDataFail,
  userDataSuccess,
} from './actions';
import * as requests from './requests';

/** Worker that also writes failures to the slice. */
const userWorker = <P>(steps: Parameters<typeof quietWorker<P>>[0]) =>
  quietWorker<P>(function* (payload) {
    try {
      yield* steps(payload);
    } catch (failure) {
      // The failure is thrown again after it is stored; swallowed here, it would look like success
      // to whoever waits for the action.
      const { code, message } = normalizeError(failure);
      yield* put(userDataFail(code, message));
      throw failure;
    }
  });

/**
 * Success is put without data, so the stored list stays as it was until it is loaded again.
 */
const save = (store: typeof requests.addUser) =>
  userWorker<UserChange>(function* ({ param, onSuccess }) {
    const { data } = yield* call(store, param);
    invokeCallback(onSuccess, data);
    yield* put(userDataSuccess());
  });

const idOf = ({ param }: UserChange) => param.idUser;

export const UserSagas: WatcherList = [
  latest(
    getListUser,
    userWorker(function* ({ onSuccess }) {
      // Stored before the callback runs, so that the callback finds the new list in the state.
      const { data } = yield* call(requests.getUsers);
      yield* put(userDataSuccess({ listUsers: data }));
      invokeCallback(onSuccess, data);
    }),
  ),
  deletes(
    deleteUser,
    userWorker(function* ({ param, onSuccess }) {
      const { data } = yield* call(requests.deleteUser, param);
      invokeCallback(onSuccess, data);
      yield* put(userDataSuccess({ listUsers: data }));
    }),
    idOf,
  ),
  creates(addUser, save(requests.addUser)),
  updates(updateUser, save(requests.updateUser), idOf),
];
