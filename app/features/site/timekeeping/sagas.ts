/*
 * Carries out clocking in or out: finds the phone's public address, compares it with the company's
 * networks and only then sends the presence.
 */
import { call } from '@/store/effects';
import { transitions, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { getPublicIp } from './getPublicIp';
import { askAddresses, sendPresence } from './requests';
import { refusalOf } from './rules';
import { ChamCongSlice } from './slice';

export const ChamCongSagas: WatcherList = [
  transitions(
    actions.setChamCong,
    sliceWorker(ChamCongSlice, function* ({ status, onSuccess }) {
      const ip = yield* call(getPublicIp);
      const { data } = yield* call(askAddresses);
      const refusal = refusalOf(ip, data.results);
      // Throwing ends the worker here, so neither sendPresence nor the success callback runs.
      if (refusal) throw refusal;
      yield* call(sendPresence, { ip, status });
      invokeCallback(onSuccess);
    }),
    'own',
  ),
];
