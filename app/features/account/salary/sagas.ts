/*
 * Connects each salary action to its service call, run by a worker on the slice of that data. The
 * list, month and reward workers leave the reply to handOver, while the one for the salary-advance
 * address answers by itself.
 */
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, handOver, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';

export const SalarySagas: WatcherList = [
  latest(
    actions.getListSalary,
    sliceWorker(
      SalarySlice,
      handOver(({ year }) => services.getList(year)),
    ),
  ),
  latest(
    actions.getSalaryMonth,
    sliceWorker(
      SalaryMonthSlice,
      handOver(({ month, year }) => services.getMonth({ month, year })),
    ),
  ),
  latest(
    actions.getRewardYear,
    sliceWorker(
      RewardYearSlice,
      handOver(({ year }) => services.getReward(year)),
    ),
  ),
  latest(
    actions.getEPAYUrl,
    sliceWorker(EPAYSlice, function* ({ onSuccess }) {
      // The reply wraps the address, but onSuccess takes a plain string, so data.url is picked out
      // here.
      const { data } = yield* call(services.getEPAYUrl);
      answer(onSuccess, data.url);
    }),
  ),
];
