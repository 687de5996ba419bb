import { useEffect, useEffectEvent, useState } from 'react';

import type { PagedRows } from '@/store/pagedList';

interface Former<T> {
  results: T[];
  page: number;
  /** The page after which more was asked for. */
  asked?: number;
}

/**
 * Who comes back to a list finds the row where it was: once page 1 has come anew, the rows from before stay, as `rows`,
 * until the pages up to there have followed.
 */
export function useFormerPages<T>(
  { results, page, next, requesting }: PagedRows<T> & { requesting: boolean },
  question: string,
  /** Whether these rows are its answer. */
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
    // Without the rows of the former last page it is no new one.
    const isAnew = reloading && page === 1 && !last.results.includes(results.at(-1)!);
    if (isAnew) setReloading(false);
    // Emptied for another filter it begins anew, too.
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
    /** Page 1 is asked for anew. */
    expect: () => {
      setReloading(true);
      setFormer(now => now && { ...now, asked: undefined });
    },
    forget,
  };
}
