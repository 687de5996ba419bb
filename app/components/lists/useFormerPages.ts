import { useEffect, useEffectEvent, useState } from 'react';

import type { PagedRows } from '@/store/pagedList';

interface Former<T> {
  results: T[];
  page: number;
  /** Page after which the next one was requested. */
  asked?: number;
}

/**
 * Keeps the user's place in a paged list when they come back to it: after page 1 has been reloaded, the old
 * rows stay, as `rows`, until the other pages have been reloaded, too.
 */
export function useFormerPages<T>(
  { results, page, next, requesting }: PagedRows<T> & { requesting: boolean },
  question: string,
  /** Whether the slice's rows belong to this request. */
  answered: boolean,
  /** Missing while the list isn't shown. */
  readNext: (() => Promise<boolean | undefined>) | undefined,
) {
  const [former, setFormer] = useState<Former<T>>();
  const [reloading, setReloading] = useState(false);
  const forget = () => {
    setReloading(false);
    setFormer(undefined);
  };

  const [last, setLast] = useState({ question, results, page, answered });
  if (last.question !== question || last.results !== results || last.page !== page) {
    setLast({ question, results, page, answered });
    // If the last row is still the same object, page 1 hasn't been reloaded, only changed locally.
    const isAnew = reloading && page === 1 && !last.results.includes(results.at(-1)!);
    if (isAnew) setReloading(false);
    // Starts over if the filter has changed, or if the rows belong to another request.
    if (last.question !== question || !answered) forget();
    else if (!next || (former && page >= former.page)) setFormer(undefined);
    else if (isAnew && !former && last.page > 1 && last.answered) setFormer(last);
  }

  const comesBack = former !== undefined && page < former.page;
  const comeBack = useEffectEvent(async () => {
    if (!comesBack || !readNext || requesting || former.asked === page) return;
    setFormer({ ...former, asked: page });
    const well = await readNext();
    if (well === false) setFormer(undefined);
  });
  useEffect(() => void comeBack(), [page, requesting]);

  return {
    rows: comesBack ? former.results : undefined,
    /** To be called when page 1 is about to be reloaded. */
    expect: () => {
      setReloading(true);
      setFormer(now => now && { ...now, asked: undefined });
    },
    forget,
  };
}
