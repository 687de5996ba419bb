import type { AxiosResponse } from 'axios';

import { emptyPage, type PagedList } from '@/store/pagedList';

import type { Listed, PlanQuery } from './types';

/** State of the list's slice. `K` is the name of the ID field, which differs between the features. */
export interface PlanLists<T extends Record<K, number>, K extends string> {
  data: PagedList<T>;
  /** Plans that the user has answered. */
  listYourResponse: Record<K, number>[];
  /** Whether the tab with the running plans is open. */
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

/** Number of pages to search: older plans aren't found. */
const PAGES = 5;

/** Finds a plan in the two lists, as only these tell whether it is running. */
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

/** How the plans are loaded page by page, for `pagesOf`. */
export const plansBy = <T extends Record<K, number>, K extends string>(idName: K, ask: AskPlans<T, K>) => ({
  ask: (query: PlanQuery, iPage: number) => ask({ ...query, iPage }),
  rowsOf: ({ results }: PlansReply<T, K>) => results.listSurvey,
  idOf: (plan: T) => plan[idName],
  keeps: ({ results: { listYourResponse } }: PlansReply<T, K>) => ({ listYourResponse }),
});
