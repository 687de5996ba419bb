/*
 * Handles a scanned roll label: looks it up, merges the rolls into the list and stores it. A label
 * without rolls ends in a failure, and the list stays unchanged.
 */
import { Failure } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getPackinglistItemDetailWitdhQRCode } from './actions';
import { scanRoll } from './requests';
import { withScanned } from './rules';
import { UpdateLocationSlice } from './slice';

export const UpdateLocationSagas: WatcherList = [
  latest(
    getPackinglistItemDetailWitdhQRCode,
    sliceWorker(UpdateLocationSlice, function* ({ label }) {
      const { data } = yield* call(scanRoll, label);
      // Reads the list after the reply has come, so changes made during the request aren't
      // overwritten.
      const rolls = withScanned(yield* select(state => state.UpdateLocationReducer), data);
      if (!rolls) throw new Failure(404, 'Không tìm thấy cây vải có mã này');
      yield* put(UpdateLocationSlice.update(rolls));
    }),
  ),
];
