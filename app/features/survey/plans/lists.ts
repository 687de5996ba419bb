import type { AxiosResponse } from 'axios';

import { emptyPage, type PagedList } from '@/store/pagedList';

import type { PlanQuery } from './types';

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
