import { useRef } from 'react';

import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import { randomID } from '@/utils/ids';
import type { RecordId } from '@/utils/recordId';

import type { Draft } from '../unsaved/drafts';
import type { DraftContent } from '../unsaved/draftSlots';
import { useFormDraft, useKeepDraft } from '../unsaved/useFormDraft';
import { useStateWithRef } from '../unsaved/useStateWithRef';

/** A photo or file itself, not wrapped in another object: drafts leave out items whose file is gone. */
interface Item {
  uri: string;
}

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
  // Marked as a new record, so that drafts from several visits to the screen are all kept.
  unconfirmed: { kind: 'create', versions: [] },
});

const isInFlight = <T>({ failed }: Batch<T>) => !failed;

/**
 * Sends photos or files as soon as they are chosen; those chosen together go in one request. Failed ones stay
 * and can be sent again, also if the user leaves the screen and comes back to what they are `about`.
 */
export function useSentAtOnce<T extends Item>(about: RecordId, actionOf: (items: T[]) => AppAction) {
  const { found, place } = useFormDraft<FilesDraft<T>>('files', about);
  const [waiting, change, last] = useStateWithRef<readonly Batch<T>[]>(
    // Leaves out batches whose photos the phone has deleted since.
    () => found?.batches.filter(({ items }) => items.length) ?? [],
  );
  const failed = waiting.filter(batch => batch.failed);
  const keep = useKeepDraft(place, (): DraftContent<FilesDraft<T>> => {
    const batches = last.current;
    const isSending = batches.some(isInFlight);
    // A screen opened meanwhile must not offer what is still in flight.
    return { entered: batches.length ? draftOf(batches) : undefined, stays: !isSending, isSending };
  });

  /** Sends one batch at a time: a second request in flight would be taken for a repeated press. */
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
    /** `waiting` has all items that aren't uploaded yet, `failed` those of them whose upload has failed. */
    waiting: waiting.flatMap(({ items }) => items),
    failed: failed.flatMap(({ items }) => items),
    send: (items: T[]) => sendBatch({ id: randomID(), items }),
    sendAgain: () => failed.forEach(sendBatch),
    /** Removes all waiting items except these. */
    keepOnly: (stays: (item: T) => boolean) =>
      change(held =>
        held
          .map(batch => (batch.items.every(stays) ? batch : { ...batch, items: batch.items.filter(stays) }))
          .filter(({ items }) => items.length),
      ),
  };
}
