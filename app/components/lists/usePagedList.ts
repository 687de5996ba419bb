import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import type { PagedList } from '@/store/pagedList';

import { useRead } from '../hooks/useRead';

/** The question that the rows of a slice answer: asked again, they show at once, and never under another name. */
const answers = new WeakMap<object, string>();
const noRows: never[] = [];

interface Options {
  emptyText?: string;
  reloads?: boolean;
  /** Asks for more at each end of scrolling, also after the last page: what has been added since follows it. */
  endless?: boolean;
}

/** The rows that were there when page 1 came anew, and up to which page. */
interface Former<T> {
  results: T[];
  page: number;
  /** The page after which more was asked for. */
  asked?: number;
}

/**
 * Binds `AppFlatList` or `AppSectionList` to a slice that holds a `PagedList`. Asks for page 1 at opening and
 * whenever the query changes. Who comes back from a row far down finds it where it was: the pages up to there are read
 * anew, and drawn together.
 */
export function usePagedList<T, Q>(
  held: PagedList<T> & { requesting: boolean },
  ask: (query: Q, loadMore: boolean) => AppAction,
  query: Q,
  { emptyText, reloads, endless }: Options = {},
) {
  const { results, page, next, requesting } = held;
  const firstPage = ask(query, false);
  const question = JSON.stringify(firstPage);
  const [former, setFormer] = useState<Former<T>>();
  const [reloading, setReloading] = useState(false);
  const { read, readOn, state } = useRead(firstPage, {
    reloads,
    onReload: () => {
      setReloading(true);
      setFormer(now => now && { ...now, asked: undefined });
    },
  });
  const open = useIsFocused() || reloads === false;

  const [asked, setAsked] = useState({ question, open, before: results });
  if (asked.question !== question || asked.open !== open) setAsked({ question, open, before: results });
  if (asked.question !== question) {
    setReloading(false);
    setFormer(undefined);
  }
  // Every reply brings a new list. After a failed load the former one is left, and what changes while another
  // screen is in front answers that one's question, unless this one relies on it.
  const arrived = open && results !== asked.before;
  useEffect(() => {
    if (arrived) answers.set(results, question);
  }, [arrived, results, question]);
  const answered = arrived || answers.get(results) === question;

  const [last, setLast] = useState({ results, page });
  if (last.results !== results || last.page !== page) {
    setLast({ results, page });
    const isAnew = reloading && page === 1;
    if (isAnew) setReloading(false);
    if (!next || (former && page >= former.page)) setFormer(undefined);
    else if (isAnew && !former && last.page > 1 && answers.get(last.results) === question) setFormer(last);
  }
  const comesBack = answered && former !== undefined && page < former.page;
  const comeBack = useEffectEvent(async () => {
    if (!comesBack || !open || requesting || former.asked === page) return;
    setFormer({ ...former, asked: page });
    const well = await readOn(ask(query, true));
    if (well === false) setFormer(undefined);
  });
  useEffect(() => void comeBack(), [page, requesting]);

  return {
    data: !answered ? noRows : comesBack ? former.results : results,
    onRefresh: () => {
      setReloading(false);
      setFormer(undefined);
      read();
    },
    onLoadMore: () => {
      // Guarded here: the worker would first end the running load.
      if (answered && !comesBack && (next || endless) && !requesting) void readOn(ask(query, true));
    },
    // A spinner that comes and goes under the last page moves the list, which would ask on and on.
    loadMore: requesting && (next || !endless),
    emptyText: answered ? emptyText : state === 'failed' ? Strings.common.notLoaded : '',
  };
}
