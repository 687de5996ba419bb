import { useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { type RecordList, rowsForRecord } from '@/store/recordList';

import { useLoad } from '../hooks/useLoad';

interface Options {
  /** Where coming back shows what others have added; else it is read again only where another record's rows are held. */
  reloads?: boolean;
  emptyText?: string;
}

/** Binds a list to the rows of a record, such as its comments: those `recordList` holds. `ask` makes the action. */
export function useRecordRows<T, Of>(
  held: RecordList<T, Of>,
  of: Of,
  ask: (loadMore: boolean) => AppAction,
  { reloads = false, emptyText }: Options = {},
) {
  const { results, next, awaited = false, renewing = false } = rowsForRecord(held, of);
  const { state, reload, readNext } = useLoad(ask(false), { reloads: reloads || held.of !== of });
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
    /** There are none yet but those the user has added meanwhile. */
    awaited,
    /** And none of those. */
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
