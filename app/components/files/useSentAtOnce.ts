import { useRef, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/dispatch';
import type { RecordId } from '@/utils/recordId';

import type { Draft } from '../unsaved/drafts';
import { useKeeping, useKept } from '../unsaved/useKept';

interface Batch<T> {
  items: T[];
  failed?: boolean;
}

interface FilesDraft<T> extends Draft {
  batches: Batch<T>[];
}
/** Batches that failed may be up all the same. */
const draftOf = <T>(batches: Batch<T>[]): FilesDraft<T> => ({ batches, unconfirmed: true });

/**
 * Photos or files that go up as soon as they are chosen, those chosen together as one. What doesn't go up stays, to be
 * sent again: also for whoever has left the screen meanwhile, and comes back to what they are `about`.
 */
export function useSentAtOnce<T>(about: RecordId, actionOf: (items: T[]) => AppAction) {
  const { found, place } = useKept<FilesDraft<T>>('files', about);
  const [waiting, setWaiting] = useState<readonly Batch<T>[]>(
    // Of photos that the phone has removed since none is left.
    found?.batches.filter(({ items }) => items.length) ?? [],
  );
  const failed = waiting.filter(batch => batch.failed);
  const keep = useKeeping<FilesDraft<T>>(place, () => ({
    entered: failed.length ? draftOf(failed) : undefined,
    stays: true,
  }));

  /** One after the other: what comes while another is on its way would be taken for the same. */
  const queue = useRef<Promise<unknown>>(Promise.resolve());
  const send = (items: T[]) => {
    const others = (held: readonly Batch<T>[]) => held.filter(batch => batch.items !== items);
    setWaiting(held => [...others(held), { items }]);
    queue.current = queue.current.then(async () => {
      const isUp = await perform(actionOf(items));
      const left = isUp ? [] : [{ items, failed: true }];
      setWaiting(held => [...others(held), ...left]);
      if (!isUp) keep(held => draftOf([...(held?.batches ?? []), ...left]));
    });
  };
  return {
    /** All that aren't up yet, and of those the ones that failed. */
    waiting: waiting.flatMap(({ items }) => items),
    failed: failed.flatMap(({ items }) => items),
    send,
    sendAgain: () => failed.forEach(({ items }) => send(items)),
    /** Leaves only these of them. */
    keepOnly: (stays: (item: T) => boolean) =>
      setWaiting(held =>
        held
          .map(batch => (batch.items.every(stays) ? batch : { ...batch, items: batch.items.filter(stays) }))
          .filter(({ items }) => items.length),
      ),
  };
}
