import { useEffect, useEffectEvent, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/hooks';
import type { PagedList } from '@/store/pagedList';

/** The question that the rows of a slice answer: asked again, they show at once, and never under another name. */
const answers = new WeakMap<object, string>();
const noRows: never[] = [];

/**
 * Binds `AppFlatList` or `AppSectionList` to a slice that holds a `PagedList`. Asks for page 1 at opening and
 * whenever the query changes.
 */
export function usePagedList<T, Q>(
  held: PagedList<T> & { requesting: boolean },
  ask: (query: Q, loadMore: boolean) => AppAction,
  query: Q,
  emptyText?: string,
) {
  const { results, next, requesting } = held;
  const refresh = () => void dispatch(ask(query, false));
  const question = ask(query, false).type + JSON.stringify(query);

  const [asked, setAsked] = useState({ question, before: results });
  if (asked.question !== question) setAsked({ question, before: results });
  const askFirstPage = useEffectEvent(refresh);
  useEffect(() => askFirstPage(), [question]);

  // Every reply brings a new list. After a failed load the former one is left, which answers another question.
  const answered = results !== asked.before;
  useEffect(() => {
    if (answered) answers.set(results, question);
  }, [answered, results, question]);

  return {
    data: answered || answers.get(results) === question ? results : noRows,
    onRefresh: refresh,
    onLoadMore: () => {
      // Guarded here: the worker would first end the running load.
      if (answered && next && !requesting) dispatch(ask(query, true));
    },
    loadMore: requesting,
    emptyText: answered ? emptyText : '',
  };
}
