import type { RecordId } from '@/utils/recordId';

const sent = new Map<string, unknown>();

/**
 * Keeps in memory what was sent for a record, such as a note, as some back ends never return it. Cleared when
 * the app ends or another user signs in. If the back end does return a value, use that one.
 *
 *   const notes = sentCache<string>('room check note');
 *   notes.keep([room, day, hour], 'Cửa hở');
 *   notes.of([room, day, hour]);
 */
export function sentCache<Sent>(kind: string) {
  const keyOf = (record: RecordId) => [kind, record].flat().join(' ');
  return {
    of: (record: RecordId) => sent.get(keyOf(record)) as Sent | undefined,
    keep: (record: RecordId, what: Sent) => void sent.set(keyOf(record), what),
  };
}

export const forgetAllSent = () => sent.clear();
