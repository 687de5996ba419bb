/*
 * Ties the three salary actions to their service calls. They all take the same way: `latest`
 * watches the action, `sliceWorker` runs it with `AdminSalarySlice`, and `handOver` wraps the call
 * that picks its arguments from the action's fields.
 */
import { latest, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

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
    sliceWorker(
      AdminSalarySlice,
      handOver(({ maChiNhanh, thang, nam }) => services.getTable(maChiNhanh, thang, nam)),
    ),
  ),
  latest(
    actions.getSalaryDetail,
    sliceWorker(
      AdminSalarySlice,
      handOver(({ maNS_ID, thang, nam }) => services.getPayslip(maNS_ID, thang, nam)),
    ),
  ),
];
