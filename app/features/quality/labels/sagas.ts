/*
 * Runs the saving of a session: `sendAll` gets the records along with a function that stores one
 * and reports it.
 */
import { sendAll } from '@/services/sendAll';
import { call } from '@/store/effects';
import { creates, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { save } from './requests';
import { LayoutMacSlice } from './slice';
import type { LayoutMacRecord } from './types';

export const LayoutMacSagas: WatcherList = [
  creates(
    actions.onSaveImageLayoutMac,
    sliceWorker(LayoutMacSlice, function* ({ data, onSuccess }) {
      const store = async (record: LayoutMacRecord) => {
        const { results } = (await save(record)).data;
        // An id of 0 throws nothing, but the record isn't reported as saved.
        if (results.id > 0) invokeCallback(onSuccess, record);
      };
      const { failure } = yield* call(sendAll, data, store);
      // `sendAll` returns its failure, so it is thrown here to reach `sliceWorker`.
      if (failure) throw failure;
    }),
  ),
];
