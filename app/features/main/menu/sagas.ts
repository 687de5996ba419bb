/*
 * Handles the request for a login code: it reads the device's id, sends it along with the caller's
 * data, and passes the code and its owner to the callback without storing them here.
 */
import { device } from '@/platform/device';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { createLoginCode } from './requests';
import { MenuSlice } from './slice';

export const MenuSagas: WatcherList = [
  latest(
    actions.onCreateCodeLoginOtherDevice,
    sliceWorker(MenuSlice, function* ({ data, onSuccess }) {
      const serialNumber = yield* call(device.getUniqueId);
      // `serialNumber` is spread last, so the device's id wins over a field of that name in
      // `data`.
      const { confirmCode, user_data } = (yield* call(createLoginCode, { ...data, serialNumber })).data;
      invokeCallback(onSuccess, confirmCode, user_data);
    }),
  ),
];
