/*
 * Defines the actions that ask for salary data and passes on those of the four slices, so that
 * both can be imported from one place. Each request action carries its arguments and an optional
 * onSuccess for the reply.
 */
import { actionsOf } from '@/store/actions';

import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import * as T from './types';

/**
 * The sagas come through a dynamic import inside a function. As sagas.ts imports this module in
 * turn, a static import would make a cycle, with the watchers possibly built before the actions
 * exist.
 */
const action = actionsOf('app/features/salary/', async () => (await import('./sagas')).SalarySagas);

export const {
  requestingSalaryStart,
  requestingSalaryStop,
  updateSalaryState,
  showSalaryError,
  dismissSalaryMessage,
} = SalarySlice.actions;
export const {
  requestingSalaryMonthStart,
  requestingSalaryMonthStop,
  updateSalaryMonthState,
  showSalaryMonthError,
  dismissSalaryMonthMessage,
} = SalaryMonthSlice.actions;
export const {
  requestingRewardStart,
  requestingRewardStop,
  updateRewardState,
  showRewardError,
  dismissRewardMessage,
} = RewardYearSlice.actions;
export const { requestingEPAYStart, requestingEPAYStop, updateEPAYState, showEPAYError, dismissEPAYMessage } =
  EPAYSlice.actions;

type Answer<V> = (reply: V) => void;

export const getListSalary = action(
  'SALARY_GET_LIST_IN_YEAR',
  (year: number, onSuccess?: Answer<T.SalaryMonthItem[]>) => ({ year, onSuccess }),
);
/**
 * Unlike the list of months, this reply may be null, and onSuccess has to cope with that.
 */
export const getRewardYear = action(
  'REWARD_YEAR_GET_DATA',
  (year: number, onSuccess?: Answer<T.RewardOfYear | null>) => ({ year, onSuccess }),
);

export const getSalaryMonth = action(
  'SALARY_MONTH_GET_DETAILS',
  (month: number, year: number, onSuccess?: Answer<T.MonthReply>) => ({
    month,
    year,
    onSuccess,
  }),
);

export const getEPAYUrl = action('EPAY_GET_URL', (onSuccess?: Answer<string>) => ({ onSuccess }));
