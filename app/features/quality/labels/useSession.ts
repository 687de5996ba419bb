import { useState } from 'react';

import { perform } from '@/store/hooks';

import { onSaveImageLayoutMac } from './actions';
import { newSession, recordsOf, type Session } from './session';
import type { LayoutMacCheck, LayoutMacShot } from './types';

/** Stores the sample and its labels. What couldn't be stored goes again in the same session, and nothing twice. */
export function useSession(sample: LayoutMacShot | undefined, checks: LayoutMacCheck[]) {
  const [session, setSession] = useState<Session>();
  const [stored, setStored] = useState<string[]>([]);
  const [sending, setSending] = useState(false);
  const records = session && sample ? recordsOf(session, sample, checks) : [];
  const left = records.filter(({ id }) => !stored.includes(id)).length;

  const save = async (current: Session) => {
    if (!sample || sending) return;
    setSession(current);
    setSending(true);
    const waiting = recordsOf(current, sample, checks).filter(({ id }) => !stored.includes(id));
    await perform(onSaveImageLayoutMac(waiting, ({ id }) => setStored(held => [...held, id])));
    setSending(false);
  };
  return {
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
