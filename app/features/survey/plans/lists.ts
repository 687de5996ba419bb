import type { AxiosResponse } from 'axios';

import { emptyPage, type PagedList } from '@/store/pagedList';

import type { Listed, PlanQuery } from './types';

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

type AskPlans<T, K extends string> = (
  query: PlanQuery & { iPage: number },
) => Promise<AxiosResponse<PlansReply<T, K>>>;

/** Older plans aren't looked for. */
const PAGES = 5;

/** A plan as its list has it: whether it runs is known by the list alone. */
export async function findPlan<T extends Record<K, number>, K extends string>(
  idName: K,
  id: number,
  ask: AskPlans<T, K>,
): Promise<Listed<T> | undefined> {
  for (const isRunning of [true, false])
    for (let iPage = 1; iPage <= PAGES; iPage++) {
      const { listSurvey } = (await ask({ wordSearch: '', isRunning, iPage })).data.results;
      const row = listSurvey.find(plan => plan[idName] === id);
      if (row) return { ...row, isRunning };
      if (!listSurvey.length) break;
    }
  return undefined;
}

/** How they are read page by page, for `pagesOf`. */
export const plansBy = <T extends Record<K, number>, K extends string>(idName: K, ask: AskPlans<T, K>) => ({
  ask: (query: PlanQuery, iPage: number) => ask({ ...query, iPage }),
  rowsOf: ({ results }: PlansReply<T, K>) => results.listSurvey,
  idOf: (plan: T) => plan[idName],
  keeps: ({ results: { listYourResponse } }: PlansReply<T, K>) => ({ listYourResponse }),
});
