import type { AxiosResponse } from 'axios';

import type { AppAction } from '@/store/createReducer';
import { put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { nextPage } from '@/store/nextPage';
import { emptyPage, type PagedList } from '@/store/pagedList';
import { sliceWorker } from '@/store/workers';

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

/** For the action that asks for a page of the list. */
export const pageOfPlans = (query: PlanQuery, loadMore: boolean) => ({ query, loadMore });

interface Pages<T extends Record<K, number>, K extends string> {
  slice: Pick<FeatureSlice, 'signals'>;
  held: (state: App.State) => PlanLists<T, K>;
  write: (read: Pick<PlanLists<T, K>, 'data' | 'listYourResponse'>) => AppAction;
  ask: (
    query: PlanQuery & { iPage: number },
  ) => Promise<AxiosResponse<{ results: { listSurvey: T[]; listYourResponse: Record<K, number>[] } }>>;
  idOf: (plan: T) => number;
}

/** The worker of that action. */
export const readPlans = <T extends Record<K, number>, K extends string>({
  slice,
  held,
  write,
  ask,
  idOf,
}: Pages<T, K>) =>
  sliceWorker(slice, function* ({ query, loadMore }: ReturnType<typeof pageOfPlans>) {
    const [data, { results }] = yield* nextPage({
      held: state => held(state).data,
      loadMore,
      ask: iPage => ask({ ...query, iPage }),
      rowsOf: reply => reply.results.listSurvey,
      idOf,
    });
    yield* put(write({ data, listYourResponse: results.listYourResponse }));
  });
