import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { type PagedList, requestKeyOf } from '@/store/pagedList';

import { useLoad } from '../hooks/useLoad';
import type { NextStep } from '../placeholders/EmptyState';
import { useFormerPages } from './useFormerPages';

const noRows: never[] = [];

interface Options {
  emptyText?: string;
  /** The button under that text. */
  nextStep?: NextStep | false;
  /** Off where coming back shows nothing new. */
  reloads?: boolean;
  /** Asks for more at each end of scrolling, also after the last page: what has been added since follows it. */
  endless?: boolean;
}

/**
 * Binds `AppFlatList` or `AppSectionList` to a slice that holds a `PagedList`. Asks for page 1 at opening and
 * whenever the query changes. Rows that answer it already show at once, and those of another question never.
 */
export function usePagedList<T, Q>(
  held: PagedList<T> & { requesting: boolean },
  ask: (query: Q, loadMore: boolean) => AppAction,
  /** Missing while it isn't known yet, as where stored choices are still being read. */
  query: Q | undefined,
  { emptyText, nextStep, reloads = true, endless }: Options = {},
) {
  const { results, next, requesting, requestKey } = held;
  const firstPage = query === undefined ? undefined : ask(query, false);
  const question = firstPage ? requestKeyOf(firstPage) : '';
  const answered = question !== '' && requestKey === question;
  const { reload, readNext, isRefreshing, state } = useLoad(firstPage, {
    // Another screen may have put its own rows there meanwhile.
    reloads: reloads || (requestKey !== '' && !answered),
    keepsRest: answered,
    onReload: () => former.expect(),
  });
  const isBusy = requesting || isRefreshing;
  const open = useIsFocused() || !reloads;

  /** The rows after which the next page failed. */
  const [failedAfter, setFailedAfter] = useState<T[]>();
  const readMore = async () => {
    if (query === undefined) return undefined;
    setFailedAfter(undefined);
    const well = await readNext(ask(query, true));
    if (well === false) setFailedAfter(results);
    return well;
  };
  const former = useFormerPages(
    { ...held, requesting: isBusy },
    question,
    answered,
    open && answered ? readMore : undefined,
  );

  const onRefresh = () => {
    former.forget();
    reload();
  };
  return {
    data: answered ? (former.rows ?? results) : noRows,
    onRefresh,
    /** Also for the fields above the list, whose entries come with its first page. */
    dataSource: {
      data: answered ? results : undefined,
      // Rows that another screen has put there are no answer: this one's is read anew.
      state: state === 'loaded' && !answered ? 'loading' : state,
      reload: onRefresh,
    },
    onLoadMore: () => {
      // Guarded here: the worker would first end the running load.
      if (answered && !former.rows && (next || endless) && !isBusy) void readMore();
    },
    // A spinner that comes and goes under the last page moves the list, which would ask on and on.
    loadMore: requesting ? next || !endless : answered && failedAfter === results && ('failed' as const),
    emptyText,
    nextStep: nextStep ?? { label: 'Tải lại', onPress: onRefresh },
  };
}
