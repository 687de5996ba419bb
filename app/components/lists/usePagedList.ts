import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { originOf, type PagedList } from '@/store/pagedList';

import { useRead } from '../hooks/useRead';
import type { NextStep } from './EmptySign';
import { useFormerPages } from './useFormerPages';

/** The question that the rows of a slice answer: asked again, they show at once, and never under another name. */
const answers = new WeakMap<object, string>();
const answerOf = (rows: readonly unknown[]) => answers.get(originOf(rows));
const noRows: never[] = [];

interface Options {
  emptyText?: string;
  /** The button under that text. */
  nextStep?: NextStep | false;
  reloads?: boolean;
  /** Asks for more at each end of scrolling, also after the last page: what has been added since follows it. */
  endless?: boolean;
}

/**
 * Binds `AppFlatList` or `AppSectionList` to a slice that holds a `PagedList`. Asks for page 1 at opening and
 * whenever the query changes.
 */
export function usePagedList<T, Q>(
  held: PagedList<T> & { requesting: boolean },
  ask: (query: Q, loadMore: boolean) => AppAction,
  /** Missing while it isn't known yet, as where stored choices are still being read. */
  query: Q | undefined,
  { emptyText, nextStep, reloads, endless }: Options = {},
) {
  const { results, next, requesting } = held;
  const firstPage = query === undefined ? undefined : ask(query, false);
  const question = JSON.stringify(firstPage) ?? '';
  const { reload, readNext, state } = useRead(firstPage, { reloads, onReload: () => former.expect() });
  const open = useIsFocused() || reloads === false;

  const [asked, setAsked] = useState({ question, open, before: results });
  if (asked.question !== question || asked.open !== open) setAsked({ question, open, before: results });
  // Every reply brings a new list. After a failed load the former one is left, and what changes while another
  // screen is in front answers that one's question, unless this one relies on it. Rows that the user has changed are
  // no reply.
  const arrived = open && question !== '' && originOf(results) !== originOf(asked.before);
  useEffect(() => {
    if (arrived) answers.set(originOf(results), question);
  }, [arrived, results, question]);
  const answered = arrived || answerOf(results) === question;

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
    held,
    question,
    rows => answerOf(rows) === question,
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
    of: { reply: answered ? results : undefined, state, reload: onRefresh },
    onLoadMore: () => {
      // Guarded here: the worker would first end the running load.
      if (answered && !former.rows && (next || endless) && !requesting) void readMore();
    },
    // A spinner that comes and goes under the last page moves the list, which would ask on and on.
    loadMore: requesting ? next || !endless : failedAfter === results && ('failed' as const),
    emptyText,
    nextStep: nextStep ?? { label: 'Tải lại', onPress: onRefresh },
  };
}
