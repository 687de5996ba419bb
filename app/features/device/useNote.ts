import { useEffect, useEffectEvent } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import type { AppAction } from '@/store/createReducer';

/**
 * Note by a mechanic. `known` are the versions it may replace without asking: the loaded one, and those that
 * were sent without getting a response.
 */
export interface TypedNote {
  note: string;
  known: readonly string[];
}

/** Returns the note to send. If a colleague has changed it meanwhile, the mechanic chooses a version. */
export async function newestNote({ note, known }: TypedNote, newest: string, label = 'Ghi chú') {
  const versions = known.map(version => ({ note: version }));
  return (await resolveConflicts({ note }, versions, { note: newest }, { note: label })).note;
}

/**
 * Field for a mechanic's note, sent when the work is started or completed. `record` is the loaded record,
 * `stored` its note.
 */
export function useNote(record: unknown, stored = '') {
  const { value, change, fillUntouched, sending, submit } = useForm(
    { note: stored },
    { send: () => undefined },
  );
  const fillIn = useEffectEvent(fillUntouched);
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
