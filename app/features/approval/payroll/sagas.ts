import { call } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { PayrollSlice } from './slice';

export const PayrollSagas: WatcherList = [
  latest(
    actions.getListSalaryBranch,
    sliceWorker(
      PayrollSlice,
      handOver(() => services.getBranches()),
    ),
  ),
  latest(
    actions.getListSalaryPayroll,
    sliceWorker(
      PayrollSlice,
      handOver(({ onSuccess: _, ...query }) => services.getPayrolls(query)),
    ),
  ),
  send(
    actions.updatePayrollStatus,
    sliceWorker(PayrollSlice, function* ({ ids, trangThai, onSuccess }) {
      yield* call(services.updateStatus, ids, trangThai);
      answer(onSuccess);
    }),
  ),
];
