import { useEffect, useEffectEvent } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { withOthers } from '@/components/unsaved/withOthers';
import type { AppAction } from '@/store/createReducer';

/** What a mechanic has written, and the notes that he knows: as it was before, and as he has sent it without an answer. */
export interface TypedNote {
  note: string;
  known: readonly string[];
}

/** The note that goes out. Where a colleague has written another one meanwhile, the mechanic says which one stays. */
export async function newestNote({ note, known }: TypedNote, newest: string, label = 'Ghi chú') {
  const versions = known.map(version => ({ note: version }));
  return (await withOthers({ note }, versions, { note: newest }, { note: label })).note;
}

/** A mechanic's note, which goes out with the next step of his work. `record` is what was read last, which has `stored`. */
export function useNote(record: unknown, stored = '') {
  const { value, change, fill, sending, submit } = useForm({ note: stored }, { send: () => undefined });
  const fillIn = useEffectEvent(fill);
  useEffect(() => {
    if (record) fillIn({ note: stored });
  }, [record, stored]);
  return {
    note: value.note,
    type: (note: string) => change({ note }),
    sending,
    send: (stepWith: (typed: TypedNote) => AppAction | undefined) =>
      submit(({ note }, _, known) => stepWith({ note, known: known.map(version => version.note) })),
  };
}
