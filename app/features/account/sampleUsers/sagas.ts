import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { adds, deletes, latest, sets, type WatcherList } from '@/store/watchers';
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

/** What has failed stands in the slice too. */
const userWorker = <P>(steps: Parameters<typeof quietWorker<P>>[0]) =>
  quietWorker<P>(function* (payload) {
    try {
      yield* steps(payload);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      yield* put(userDataFail(code, message));
      throw failure;
    }
  });

const save = (store: typeof requests.addUser) =>
  userWorker<UserChange>(function* ({ param, onSuccess }) {
    const { data } = yield* call(store, param);
    answer(onSuccess, data);
    yield* put(userDataSuccess());
  });

const idOf = ({ param }: UserChange) => param.idUser;

export const UserSagas: WatcherList = [
  latest(
    getListUser,
    userWorker(function* ({ onSuccess }) {
      const { data } = yield* call(requests.getUsers);
      yield* put(userDataSuccess({ listUsers: data }));
      answer(onSuccess, data);
    }),
  ),
  deletes(
    deleteUser,
    userWorker(function* ({ param, onSuccess }) {
      const { data } = yield* call(requests.deleteUser, param);
      answer(onSuccess, data);
      yield* put(userDataSuccess({ listUsers: data }));
    }),
    idOf,
  ),
  adds(addUser, save(requests.addUser)),
  sets(updateUser, save(requests.updateUser), idOf),
];
