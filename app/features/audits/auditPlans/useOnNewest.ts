import { type FilledIn, rowsOnNewest } from '@/components/criteria/newest';
import type { Filled } from '@/components/criteria/useSheet';
import { useAskFor } from '@/components/hooks/useAsk';
import type { Question } from '@/components/hooks/useReply';
import { mayReplace } from '@/components/unsaved/mayReplace';

import type { RowPhotos } from './types';

interface Options<R, Row> {
  read: () => Question<R>;
  rowsOf: (reply: R) => readonly Row[];
  entries: FilledIn<Row>['entries'];
}

/**
 * Gives what makes the changed criteria ready to go out: several people fill in the same audit, and what the others have
 * stored of a criterion stays. Nothing where that can't be read, or has to be looked at first.
 */
export function useOnNewest<R, Row extends RowPhotos & { tieuChi_ID: number; tenTieuChi: string }>({
  read,
  rowsOf,
  entries,
}: Options<R, Row>) {
  const ask = useAskFor();
  const idOf = ({ tieuChi_ID }: Row) => tieuChi_ID;
  return async ({ changed, known }: Filled<Row>) => {
    const newest = await ask(read());
    if (!newest) return undefined;
    const versions = known.map(({ rows }) => rows);
    const { rows, replaced } = rowsOnNewest(changed, versions, rowsOf(newest), {
      idOf,
      titleOf: ({ tenTieuChi }) => tenTieuChi,
      entries,
      photos: ['localImages'],
    });
    const ids = changed.map(idOf);
    return (await mayReplace(replaced)) ? rows.filter(row => ids.includes(idOf(row))) : undefined;
  };
}
