import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, quietWorker } from '@/store/workers';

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

/** Failures stay in the slice. */
const userWorker = <P>(steps: Parameters<typeof quietWorker<P>>[0]) =>
  quietWorker<P>(function* (payload) {
    try {
      yield* steps(payload);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      yield* put(userDataFail(code, message));
    }
  });

const save = (store: typeof requests.addUser) =>
  userWorker<UserChange>(function* ({ param, onSuccess }) {
    const { data } = yield* call(store, param);
    answer(onSuccess, data);
    yield* put(userDataSuccess());
  });

export const UserSagas: WatcherList = [
  latest(
    getListUser,
    userWorker(function* ({ onSuccess }) {
      const { data } = yield* call(requests.getUsers);
      yield* put(userDataSuccess({ listUsers: data }));
      answer(onSuccess, data);
    }),
  ),
  latest(
    deleteUser,
    userWorker(function* ({ param, onSuccess }) {
      const { data } = yield* call(requests.deleteUser, param);
      answer(onSuccess, data);
      yield* put(userDataSuccess({ listUsers: data }));
    }),
  ),
  latest(addUser, save(requests.addUser)),
  latest(updateUser, save(requests.updateUser)),
];
