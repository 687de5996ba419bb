import { useRef, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/dispatch';
import type { RecordId } from '@/utils/recordId';

import { useKeeping, useKept } from '../unsaved/useKept';

interface Batch<T> {
  items: T[];
  failed?: boolean;
}

/** Those that failed may be up all the same. */
interface Kept<T> {
  tried: Batch<T>[];
}

/**
 * Photos or files that go up as soon as they are chosen, those chosen together as one. What doesn't go up stays, to be
 * sent again: also for whoever has left the screen meanwhile, and comes back to what they are `about`.
 */
export function useSentAtOnce<T>(about: RecordId, actionOf: (items: T[]) => AppAction) {
  const { found, place } = useKept<Kept<T>>('files', about);
  const [waiting, setWaiting] = useState<readonly Batch<T>[]>(
    // Of photos that the phone has removed since none is left.
    found?.tried.filter(({ items }) => items.length) ?? [],
  );
  const failed = waiting.filter(batch => batch.failed);
  const keep = useKeeping<Kept<T>>(place, () => ({
    entered: failed.length ? { tried: failed } : undefined,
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
      if (!isUp) keep(held => ({ tried: [...(held?.tried ?? []), ...left] }));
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
