import type { PayloadOf } from '@/store/actions';
import { call, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import { loadPermission } from '../hub/sagas';
import * as actions from './actions';
import { askBill } from './requests';
import { BillApprovalSlice } from './slice';
import type { BillType } from './types';

const getBill = (type: BillType) =>
  sliceWorker(
    BillApprovalSlice,
    function* ({ param, onSuccess }: PayloadOf<typeof actions.getBillDetailPXVTStart>) {
      const { data } = yield* call(askBill, type, param);
      invokeCallback(onSuccess, data);
      // If the bill was opened from a push message, the hub hasn't loaded the rights yet.
      const { permission } = yield* select(state => state.HomeApprovalReducer);
      if (!permission.length) yield* loadPermission();
    },
  );

export const BillSagas: WatcherList = [
  latest(actions.getBillDetailPXVTStart, getBill('PXVT')),
  latest(actions.getBillDetailPXTPStart, getBill('PXTP')),
];
