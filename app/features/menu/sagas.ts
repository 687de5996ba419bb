/*
 * Requests a login code for the data in the action, adding this device's id. The code and its
 * owner go back through the action's callback rather than into the slice.
 */
import { device } from '@/platform/device';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { MenuSlice } from './slice';
import { MENU_CREATE_CODE_LOGIN } from './types';

const onCreateCodeLoginOtherDevice = sliceWorker<typeof actions.onCreateCodeLoginOtherDevice>(
  MenuSlice,
  function* ({ data, onSuccess }) {
    const serialNumber = yield* call(device.getUniqueId);
    // The serial number is spread last, so it replaces one that `data` might hold.
    const { confirmCode, user_data } = (yield* call(services.createLoginCode, { ...data, serialNumber }))
      .data;
    answer(onSuccess, confirmCode, user_data);
  },
);

export const MenuSagas: WatcherList = [latest(MENU_CREATE_CODE_LOGIN, onCreateCodeLoginOtherDevice)];
