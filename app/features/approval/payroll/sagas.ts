import { call } from '@/store/effects';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { PayrollSlice } from './slice';
import * as T from './types';

const getListBranch = sliceWorker<typeof actions.getListSalaryBranch>(
  PayrollSlice,
  function* ({ onSuccess }) {
    const { data } = yield* call(services.getBranches);
    answer(onSuccess, data);
  },
);

const getListPayroll = sliceWorker<typeof actions.getListSalaryPayroll>(
  PayrollSlice,
  function* ({ onSuccess, ...query }) {
    const { data } = yield* call(services.getPayrolls, query);
    answer(onSuccess, data);
  },
);

const updateListPayRoll = sliceWorker<typeof actions.updatePayrollStatus>(
  PayrollSlice,
  function* ({ ids, trangThai, onSuccess }) {
    yield* call(services.updateStatus, ids, trangThai);
    answer(onSuccess);
  },
);

export const PayrollSagas: WatcherList = [
  latest(T.SALARY_GET_LIST_BRANCH, getListBranch),
  latest(T.SALARY_GET_LIST_PAYROLL, getListPayroll),
  first(T.SALARY_UPDATE_PAYROLL_STATUS, updateListPayRoll),
];
