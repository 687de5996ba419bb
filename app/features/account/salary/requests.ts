import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import { payParts, rewardOfYear, salaryMonth } from './types';

const PREFIX = 'app/features/salary/';

/** Whose pay it is the back end knows from the access token. */
export const getListSalary = requestsOf(PREFIX, SalarySlice).reads(
  'SALARY_GET_LIST_IN_YEAR',
  (year: number) => responseAs([salaryMonth], request(Endpoints.SALARY_LIST, 'get', { year })),
);

/** A month that isn't settled yet has no payslip. */
export const getSalaryMonth = requestsOf(PREFIX, SalaryMonthSlice).reads(
  'SALARY_MONTH_GET_DETAILS',
  (month: number, year: number) =>
    responseAs({ object: maybe(payParts) }, request(Endpoints.SALARY_DETAIL, 'get', { month, year })),
);

export const getRewardYear = requestsOf(PREFIX, RewardYearSlice).reads(
  'REWARD_YEAR_GET_DATA',
  (year: number) => responseAs(maybe(rewardOfYear), request(Endpoints.SALARY_REWARD, 'get', { year })),
);

/** The salary-advance page, at an address made for this one visit. */
export const getEPAYUrl = requestsOf(PREFIX, EPAYSlice).reads('EPAY_GET_URL', () =>
  responseAs({ url: '' }, request(Endpoints.EPAY_URL)),
);
