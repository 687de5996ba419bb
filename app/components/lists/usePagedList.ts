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
  /** Reload when the user comes back to the list. Turn it off for data that hardly changes. */
  reloads?: boolean;
  /** Requests more at the end of the list even after the last page, as new entries are added there. */
  endless?: boolean;
}

/**
 * Binds `AppFlatList` or `AppSectionList` to a slice that holds a `PagedList`. Requests page 1 at the start,
 * and whenever the query changes. Rows in the slice are shown at once if they belong to this query, and never
 * if they belong to another.
 */
export function usePagedList<T, Q>(
  held: PagedList<T> & { requesting: boolean },
  ask: (query: Q, loadMore: boolean) => AppAction,
  /** Undefined while it isn't known yet, for example while persisted choices are being read. */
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
    isThere: answered,
    onReload: () => former.expect(),
  });
  const isBusy = requesting || isRefreshing;
  const open = useIsFocused() || !reloads;

  /** Rows that were shown when loading the next page failed. */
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

  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    former.forget();
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };
  const onRefresh = (): void => void refresh();
  return {
    data: answered ? (former.rows ?? results) : noRows,
    onRefresh,
    /** The user has pulled the list down, or pressed "Tải lại". */
    refreshing,
    /** Also for the fields above the list, whose entries come with its first page. */
    dataSource: {
      data: answered ? results : undefined,
      // If another screen has replaced the rows in the slice, this list's are being reloaded.
      state: state === 'loaded' && !answered ? 'loading' : state,
      reload: onRefresh,
    },
    onLoadMore: () => {
      // Checked here, as a new request would cancel the one that is running.
      if (answered && !former.rows && (next || endless) && !isBusy) void readMore();
    },
    // No spinner after the last page of an endless list: it would move the list when it comes and goes, and so
    // trigger one request after the other.
    loadMore: requesting ? next || !endless : answered && failedAfter === results && ('failed' as const),
    emptyText,
    nextStep: nextStep ?? { label: 'Tải lại', onPress: onRefresh },
  };
}
