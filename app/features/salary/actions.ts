/*
 * Makes the actions of the salary screens. The first groups come from the slices and change their
 * state; the functions below make requests, which the sagas recognise by `type`. A reply comes
 * back through `onSuccess` in the payload.
 */
import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import * as T from './types';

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

/**
 * A callback inside an action means that these actions can't be serialized.
 */
type Answer<V> = (reply: V) => void;

export const getListSalary = (year: number, onSuccess?: Answer<T.SalaryMonthItem[]>) => ({
  type: T.SALARY_GET_LIST_IN_YEAR,
  payload: { year, onSuccess },
});
/**
 * The reply may be null, so a caller has to handle a year without a reward.
 */
export const getRewardYear = (year: number, onSuccess?: Answer<T.RewardOfYear | null>) => ({
  type: T.REWARD_YEAR_GET_DATA,
  payload: { year, onSuccess },
});

/**
 * The month comes before the year. Both are numbers, so the compiler won't notice if they are
 * swapped.
 */
export const getSalaryMonth = (month: number, year: number, onSuccess?: Answer<T.MonthReply>) => ({
  type: T.SALARY_MONTH_GET_DETAILS,
  payload: { month, year, onSuccess },
});

export const getEPAYUrl = (onSuccess?: Answer<string>) => ({
  type: T.EPAY_GET_URL,
  payload: { onSuccess },
});
