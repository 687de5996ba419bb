import { useEffect, useEffectEvent } from 'react';

import { useForm } from '@/components/hooks/useForm';
import type { AppAction } from '@/store/createReducer';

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
    send: (stepWith: (note: string) => AppAction | undefined) => submit(({ note }) => stepWith(note)),
  };
}
