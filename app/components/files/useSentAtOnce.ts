import { useRef } from 'react';

import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import { randomID } from '@/utils/ids';
import type { RecordId } from '@/utils/recordId';

import type { Draft } from '../unsaved/drafts';
import type { DraftContent } from '../unsaved/draftSlots';
import { useFormDraft, useKeepDraft } from '../unsaved/useFormDraft';
import { useStateWithRef } from '../unsaved/useStateWithRef';

interface Batch<T> {
  id: string;
  items: T[];
  failed?: boolean;
}

interface FilesDraft<T> extends Draft {
  batches: Batch<T>[];
}

/** If the app ends meanwhile, nobody knows whether a batch in flight is up: it counts as failed, and can be sent again. */
const draftOf = <T>(batches: readonly Batch<T>[]): FilesDraft<T> => ({
  batches: batches.map(batch => ({ ...batch, failed: true })),
  // Keeps the draft beside that of another visit to the screen.
  unconfirmed: { kind: 'create', versions: [] },
});

const isInFlight = <T>({ failed }: Batch<T>) => !failed;

/**
 * Photos or files that go up as soon as they are chosen, those chosen together as one. What doesn't go up stays, to be
 * sent again: also for whoever has left the screen meanwhile, and comes back to what they are `about`.
 */
export function useSentAtOnce<T>(about: RecordId, actionOf: (items: T[]) => AppAction) {
  const { found, place } = useFormDraft<FilesDraft<T>>('files', about);
  const [waiting, change, last] = useStateWithRef<readonly Batch<T>[]>(
    // Of photos that the phone has removed since none is left.
    () => found?.batches.filter(({ items }) => items.length) ?? [],
  );
  const failed = waiting.filter(batch => batch.failed);
  const keep = useKeepDraft(place, (): DraftContent<FilesDraft<T>> => {
    const batches = last.current;
    const isSending = batches.some(isInFlight);
    // A screen opened meanwhile must not offer what is still in flight.
    return { entered: batches.length ? draftOf(batches) : undefined, stays: !isSending, isSending };
  });

  /** One after the other: what comes while another is on its way would be taken for the same. */
  const queue = useRef<Promise<unknown>>(Promise.resolve());
  const sendBatch = ({ id, items }: Batch<T>) => {
    change(held => [...held.filter(batch => batch.id !== id), { id, items }]);
    queue.current = queue.current.then(async () => {
      const isUp = await dispatchAndWait(actionOf(items));
      change(held =>
        isUp
          ? held.filter(batch => batch.id !== id)
          : held.map(batch => (batch.id === id ? { ...batch, failed: true } : batch)),
      );
      if (!last.current.some(isInFlight)) keep(left => left);
    });
  };
  return {
    /** All that aren't up yet, and of those the ones that failed. */
    waiting: waiting.flatMap(({ items }) => items),
    failed: failed.flatMap(({ items }) => items),
    send: (items: T[]) => sendBatch({ id: randomID(), items }),
    sendAgain: () => failed.forEach(sendBatch),
    /** Leaves only these of them. */
    keepOnly: (stays: (item: T) => boolean) =>
      change(held =>
        held
          .map(batch => (batch.items.every(stays) ? batch : { ...batch, items: batch.items.filter(stays) }))
          .filter(({ items }) => items.length),
      ),
  };
}
