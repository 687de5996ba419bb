import { useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { type RecordList, rowsForRecord } from '@/store/recordList';

import { useLoad } from '../hooks/useLoad';

interface Options {
  /**
   * Reload when the user comes back, to show what others have added. Otherwise the rows are reloaded only if
   * the slice holds those of another record.
   */
  reloads?: boolean;
  emptyText?: string;
}

/**
 * Binds a list to the rows of one record, such as its comments, which the slice holds in a `recordList`. `ask`
 * creates the request.
 */
export function useRecordRows<T, Of>(
  held: RecordList<T, Of>,
  of: Of,
  ask: (loadMore: boolean) => AppAction,
  { reloads = false, emptyText }: Options = {},
) {
  const { results, next, awaited = false, renewing = false } = rowsForRecord(held, of);
  const { state, reload, readNext } = useLoad(ask(false), {
    reloads: reloads || held.of !== of,
    isThere: held.of === of,
  });
  const [more, setMore] = useState<'loading' | 'failed'>();
  const failed = state === 'failed';
  const readMore = async () => {
    if (awaited) return failed ? reload() : undefined;
    if (!next || more === 'loading' || renewing || state === 'loading') return;
    setMore('loading');
    const well = await readNext(ask(true));
    setMore(well === false ? 'failed' : undefined);
  };
  const firstMissing = failed ? results.length > 0 && 'failed' : true;
  const isComing = more === 'loading' || (renewing && next);
  return {
    rows: results,
    /** The first page hasn't arrived yet: there are only rows that the user has added meanwhile. */
    awaited,
    /** There is nothing to show yet, not even rows that the user has added. */
    loading: awaited && !failed && !results.length,
    next,
    state,
    reload,
    /** For `AppFlatList`. */
    list: {
      data: results,
      dataSource: { data: awaited ? undefined : results, state, reload },
      onLoadMore: () => void readMore(),
      loadMore: awaited ? firstMissing : more === 'failed' ? more : isComing,
      emptyText,
    } as const,
  };
}
