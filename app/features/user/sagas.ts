import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, quietWorker } from '@/store/workers';

import { getListUser, type UserChange, userDataFail, userDataSuccess } from './actions';
import * as services from './services';
import * as T from './types';

/** Failures stay in the slice. */
const userWorker = <A>(steps: Parameters<typeof quietWorker<A>>[0]) =>
  quietWorker<A>(function* (payload) {
    try {
      yield* steps(payload);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      yield* put(userDataFail(code, message));
    }
  });

const getUser = userWorker<typeof getListUser>(function* ({ onSuccess }) {
  const { data } = yield* call(services.getUsers);
  yield* put(userDataSuccess({ listUsers: data }));
  answer(onSuccess, data);
});

const save = (send: typeof services.addUser) =>
  userWorker<UserChange>(function* ({ param, onSuccess }) {
    const { data } = yield* call(send, param);
    answer(onSuccess, data);
    yield* put(userDataSuccess());
  });

const removeUser = userWorker<UserChange>(function* ({ param, onSuccess }) {
  const { data } = yield* call(services.deleteUser, param);
  answer(onSuccess, data);
  yield* put(userDataSuccess({ listUsers: data }));
});

export const UserSagas: WatcherList = [
  latest(T.GET_USERS, getUser),
  latest(T.DELETE_USER, removeUser),
  latest(T.ADD_USER, save(services.addUser)),
  latest(T.UPDATE_USER, save(services.updateUser)),
];
