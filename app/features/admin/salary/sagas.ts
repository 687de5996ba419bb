/*
 * Fetches the units, a unit's salary table for a month and an employee's payslip. The workers are
 * bound to `AdminSalarySlice` but put no data in the store themselves: the result goes to the
 * `onSuccess` of the action, through `handOver` for the units and `answer` for the other two.
 */
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { AdminSalarySlice } from './slice';

export const AdminSalarySagas: WatcherList = [
  latest(
    actions.getDSDonViForSalary,
    sliceWorker(
      AdminSalarySlice,
      handOver(() => services.getUnits()),
    ),
  ),
  latest(
    actions.getListSalaryDonVi,
    sliceWorker(AdminSalarySlice, function* ({ maChiNhanh, thang, nam, onSuccess }) {
      const { data } = yield* call(services.getTable, maChiNhanh, thang, nam);
      answer(onSuccess, data);
    }),
  ),
  latest(
    actions.getSalaryDetail,
    sliceWorker(AdminSalarySlice, function* ({ maNS_ID, thang, nam, onSuccess }) {
      const { data } = yield* call(services.getPayslip, maNS_ID, thang, nam);
      answer(onSuccess, data);
    }),
  ),
];
