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
      // If the bill was opened from a push message, the hub hasn't loaded the rights yet. Without them the bill
      // would have no buttons, so it only shows once they are there.
      const { permission } = yield* select(state => state.HomeApprovalReducer);
      if (!permission.length) yield* loadPermission();
      const { data } = yield* call(askBill, type, param);
      invokeCallback(onSuccess, data);
    },
  );

export const BillSagas: WatcherList = [
  latest(actions.getBillDetailPXVTStart, getBill('PXVT')),
  latest(actions.getBillDetailPXTPStart, getBill('PXTP')),
];
