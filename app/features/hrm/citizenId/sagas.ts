import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, sliceWorker } from '@/store/workers';

import { HrmSlice } from '../slice';
import { tellsEnd } from '../tellsEnd';
import * as actions from './actions';
import * as services from './services';

export const CitizenIdSagas: WatcherList = [
  latest(
    actions.checkCCCD,
    asideWorker(
      HrmSlice,
      tellsEnd(function* ({ data, onSuccess }) {
        const { results } = (yield* call(services.check, data)).data;
        // Without a record nobody knows whether a number is on file.
        if (results) answer(onSuccess, results);
      }),
    ),
  ),
  send(
    actions.updateCCCD,
    sliceWorker(HrmSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.update, data);
      answer(onSuccess, reply.data.results);
    }),
  ),
];
