/*
 * Answers the three salary requests: a worker takes the payload, calls its service and hands the
 * data to the `onSuccess` inside, without putting it in the store. When the service throws,
 * `answer` isn't reached, and the error is left to `sliceWorker`.
 */
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type { PayslipRequest, TableRequest, UnitsRequest } from './actions';
import * as services from './services';
import { AdminSalarySlice } from './slice';
import * as T from './types';

const getDSDonVi = sliceWorker<UnitsRequest>(AdminSalarySlice, function* ({ onSuccess }) {
  // `yield*` gives `data` the type that the service returns, which a plain `yield` wouldn't.
  const { data } = yield* call(services.getUnits);
  answer(onSuccess, data);
});

const getDSBangLuong = sliceWorker<TableRequest>(
  AdminSalarySlice,
  function* ({ maChiNhanh, thang, nam, onSuccess }) {
    const { data } = yield* call(services.getTable, maChiNhanh, thang, nam);
    answer(onSuccess, data);
  },
);

const getBangLuongChiTiet = sliceWorker<PayslipRequest>(
  AdminSalarySlice,
  function* ({ maNS_ID, thang, nam, onSuccess }) {
    const { data } = yield* call(services.getPayslip, maNS_ID, thang, nam);
    answer(onSuccess, data);
  },
);

export const AdminSalarySagas: WatcherList = [
  latest(T.ADMIN_SALARY_GET_LIST_DV, getDSDonVi),
  latest(T.ADMIN_SALARY_GET_LIST_DATA, getDSBangLuong),
  latest(T.ADMIN_SALARY_GET_DETAIL, getBangLuongChiTiet),
];
