import type { AxiosResponse } from 'axios';

import { emptyPage, type PagedList } from '@/store/pagedList';
import { filledBy } from '@/utils/merge';

import type { Plan, PlanQuery } from './types';

/** What the list's slice holds, `K` being how the feature calls the number of a plan. */
export interface PlanLists<T extends Record<K, number>, K extends string> {
  data: PagedList<T>;
  /** Those which who is signed in has answered. */
  listYourResponse: Record<K, number>[];
  /** Which tab is open. */
  isRunning: boolean;
}

export const noPlans = <T extends Record<K, number>, K extends string>(): PlanLists<T, K> => ({
  data: emptyPage(),
  listYourResponse: [],
  isRunning: true,
});

/** What an overview doesn't tell of a plan is known from the list that has led to it. */
export function withRow<T extends Record<K, number> & Pick<Plan, 'isRunning'>, K extends string>(
  plan: T,
  { data, isRunning }: PlanLists<T, K>,
  isIt: (row: T) => boolean,
): T {
  const row = data.results.find(isIt);
  return row ? filledBy(plan, { ...row, isRunning }) : plan;
}

interface PlansReply<T, K extends string> {
  results: { listSurvey: T[]; listYourResponse: Record<K, number>[] };
}

/** How they are read page by page, for `pagesOf`. */
export const plansBy = <T extends Record<K, number>, K extends string>(
  idName: K,
  ask: (query: PlanQuery & { iPage: number }) => Promise<AxiosResponse<PlansReply<T, K>>>,
) => ({
  ask: (query: PlanQuery, iPage: number) => ask({ ...query, iPage }),
  rowsOf: ({ results }: PlansReply<T, K>) => results.listSurvey,
  idOf: (plan: T) => plan[idName],
  keeps: ({ results: { listYourResponse } }: PlansReply<T, K>) => ({ listYourResponse }),
});
