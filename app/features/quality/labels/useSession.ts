import { useState } from 'react';

import { perform } from '@/store/dispatch';

import { onSaveImageLayoutMac } from './actions';
import { isAmong, newSession, recordsOf, type Session } from './session';
import type { LayoutMacCheck, LayoutMacRecord, LayoutMacShot } from './types';

export interface StoredSession {
  session: Session | undefined;
  stored: LayoutMacRecord[];
}

/**
 * Stores the sample and its labels. What couldn't be stored goes again in the same session, and nothing twice. `begun` is how
 * far that had come before.
 */
export function useSession(
  sample: LayoutMacShot | undefined,
  checks: LayoutMacCheck[],
  begun: StoredSession = { session: undefined, stored: [] },
) {
  const [session, setSession] = useState(begun.session);
  const [stored, setStored] = useState(begun.stored);
  const [sending, setSending] = useState(false);
  const records = session && sample ? recordsOf(session, sample, checks) : [];
  const left = records.filter(record => !isAmong(stored, record)).length;

  const save = async (current: Session) => {
    if (!sample || sending) return;
    setSession(current);
    setSending(true);
    const waiting = recordsOf(current, sample, checks).filter(record => !isAmong(stored, record));
    await perform(onSaveImageLayoutMac(waiting, record => setStored(held => [...held, record])));
    setSending(false);
  };
  return {
    held: { session, stored },
    begun: session !== undefined,
    begin: (name: string) => void save(newSession(name)),
    goOn: () => session && void save(session),
    sending,
    left,
    progress: records.length ? (records.length - left) / records.length : 0,
    end: () => {
      setSession(undefined);
      setStored([]);
    },
  };
}
