/*
 * Answers the salary requests. A worker takes the payload of its action, calls the service and
 * hands the data of the reply to `onSuccess`; the workers themselves put none of it into the
 * store. The action creators are imported as types alone, to give the payloads their types.
 */
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import type * as actions from './actions';
import * as services from './services';
import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import * as T from './types';

const getList = sliceWorker<typeof actions.getListSalary>(SalarySlice, function* ({ year, onSuccess }) {
  // `yield*` rather than `yield` gives `data` the type of the service's reply.
  const { data } = yield* call(services.getList, year);
  answer(onSuccess, data);
});

const getMonth = sliceWorker<typeof actions.getSalaryMonth>(
  SalaryMonthSlice,
  function* ({ month, year, onSuccess }) {
    const { data } = yield* call(services.getMonth, month, year);
    answer(onSuccess, data);
  },
);

const getRewardYear = sliceWorker<typeof actions.getRewardYear>(
  RewardYearSlice,
  function* ({ year, onSuccess }) {
    const { data } = yield* call(services.getReward, year);
    answer(onSuccess, data);
  },
);

/**
 * Passes on the bare address, as `getEPAYUrl` in the actions promises a string.
 */
const getEPAYUrl = sliceWorker<typeof actions.getEPAYUrl>(EPAYSlice, function* ({ onSuccess }) {
  const { data } = yield* call(services.getEPAYUrl);
  answer(onSuccess, data.url);
});

/**
 * An action whose type is missing from this list has no worker here, and its `onSuccess` isn't
 * called.
 */
export const SalarySagas: WatcherList = [
  latest(T.SALARY_GET_LIST_IN_YEAR, getList),
  latest(T.SALARY_MONTH_GET_DETAILS, getMonth),
  latest(T.REWARD_YEAR_GET_DATA, getRewardYear),
  latest(T.EPAY_GET_URL, getEPAYUrl),
];
