import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type { AddressRequest, MonthRequest, YearRequest } from './actions';
import * as services from './services';
import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import * as T from './types';

const getList = sliceWorker<YearRequest<T.SalaryMonthItem[]>>(SalarySlice, function* ({ year, onSuccess }) {
  const { data } = yield* call(services.getList, year);
  answer(onSuccess, data);
});

const getMonth = sliceWorker<MonthRequest>(SalaryMonthSlice, function* ({ month, year, onSuccess }) {
  const { data } = yield* call(services.getMonth, month, year);
  answer(onSuccess, data);
});

const getRewardYear = sliceWorker<YearRequest<T.RewardOfYear | null>>(
  RewardYearSlice,
  function* ({ year, onSuccess }) {
    const { data } = yield* call(services.getReward, year);
    answer(onSuccess, data);
  },
);

const getEPAYUrl = sliceWorker<AddressRequest>(EPAYSlice, function* ({ onSuccess }) {
  const { data } = yield* call(services.getEPAYUrl);
  answer(onSuccess, data.url);
});

export const SalarySagas: WatcherList = [
  latest(T.SALARY_GET_LIST_IN_YEAR, getList),
  latest(T.SALARY_MONTH_GET_DETAILS, getMonth),
  latest(T.REWARD_YEAR_GET_DATA, getRewardYear),
  latest(T.EPAY_GET_URL, getEPAYUrl),
];
