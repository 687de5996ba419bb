import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { MonthReply, RewardOfYear, SalaryMonthItem } from './types';

/** Whose pay it is the back end knows from the access token. */
export const Endpoints = {
  SALARY_LIST: main('salary'),
  SALARY_DETAIL: main('salary/detail'),
  SALARY_REWARD: main('salary/reward'),
  EPAY_URL: main('salary/epay'),
};

export const getList = (year: number) => request<SalaryMonthItem[]>(Endpoints.SALARY_LIST, 'get', { year });

export const getMonth = (query: { month: number; year: number }) =>
  request<MonthReply>(Endpoints.SALARY_DETAIL, 'get', query);

export const getReward = (year: number) =>
  request<RewardOfYear | null>(Endpoints.SALARY_REWARD, 'get', { year });

/** The salary-advance page, at an address made for this one visit. */
export const getEPAYUrl = () => request<{ url: string }>(Endpoints.EPAY_URL);
