/*
 * Watches two actions, fetches what they ask for and hands it to their `onSuccess`. The causes are
 * also kept in the slice, whereas the departments to notify go to the asker alone.
 */
import { dialogs } from '@/notices/dialogs';
import { normalizeError } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askCauses, askNotified } from './requests';
import { QALeaderSlice } from './slice';

export const QALeaderSagas: WatcherList = [
  latest(
    actions.onGetListNguyenNhan_GiaiPhap,
    sliceWorker(QALeaderSlice, function* ({ onSuccess }) {
      const { data } = yield* call(askCauses);
      // Runs before the slice is updated, so the callback should use the data it is given and not
      // read the store.
      invokeCallback(onSuccess, data);
      yield* put(actions.updateQALeaderState({ nguyenNhan_GiaiPhap: data }));
    }),
  ),
  latest(
    actions.onGetListXuLy_LoiChinh_Notify,
    quietWorker(function* ({ data, onSuccess }) {
      try {
        const reply = yield* call(askNotified, data);
        invokeCallback(onSuccess, reply.data);
      } catch (failure) {
        // Its asker is a screen of another area, which doesn't show this slice's errors.
        void dialogs.tell('Lỗi', normalizeError(failure).message, 'error');
        // Thrown again so that the worker around it still sees the failure.
        throw failure;
      }
    }),
  ),
];
