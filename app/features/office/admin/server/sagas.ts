import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, globalWorker, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AdminConfigServerSlice } from './slice';

export const AdminServerSagas: WatcherList = [
  latest(
    actions.getAdminServerData,
    sliceWorker(
      AdminConfigServerSlice,
      handOver(() => services.getConfigs()),
    ),
  ),
  send(
    actions.updateAdminServerConfig,
    sliceWorker(AdminConfigServerSlice, function* (change) {
      yield* call(services.updateConfig, change.code, change.value);
      answer(change.onSuccess);
    }),
    ({ code }) => code,
  ),
  send(
    actions.syncMongoDB,
    globalWorker(function* ({ onSuccess }) {
      const { data } = yield* call(services.syncMongoDB);
      answer(onSuccess, true, data.message);
    }),
  ),
];
