import type { RecordId } from '@/utils/recordId';

const sent = new Map<string, unknown>();

/**
 * What was sent of a record and its back end may not tell, such as a note: known until the app ends or somebody else signs in.
 * What is told goes before it.
 *
 *   const notes = remembered<string>('room check note');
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
