import { useState } from 'react';

import { useSend } from '@/components/hooks/useSend';

import { onSaveImageLayoutMac } from './actions';
import { isAmong, newSession, recordsOf, type Session } from './session';
import type { LayoutMacCheck, LayoutMacRecord, LayoutMacShot } from './types';

export interface StoredSession {
  session: Session | undefined;
  stored: LayoutMacRecord[];
  /** The last attempt to save got no response for one of the records. */
  tried: boolean;
}
const none: StoredSession = { session: undefined, stored: [], tried: false };

/**
 * Saves the sample and its labels; what failed is sent again in the same session. `begun` is the progress of a
 * restored draft.
 */
export function useSession(
  sample: LayoutMacShot | undefined,
  checks: LayoutMacCheck[],
  begun: StoredSession = none,
) {
  const [held, setHeld] = useState(begun);
  const { session, stored, tried } = held;
  const records = session && sample ? recordsOf(session, sample, checks) : [];
  const waiting = records.filter(record => !isAmong(stored, record));
  const { sending, press } = useSend({
    wasUnconfirmed: tried,
    actionOf: () =>
      onSaveImageLayoutMac(waiting, record => setHeld(now => ({ ...now, stored: [...now.stored, record] }))),
    onEnd: end => end !== 'failed' && setHeld(now => ({ ...now, tried: end === 'unconfirmed' })),
  });
  return {
    held,
    begun: session !== undefined,
    begin: (name: string) => {
      setHeld({ ...none, session: newSession(name) });
      press('all');
    },
    goOn: () => press('all'),
    sending,
    mayBeStored: tried,
    left: waiting.length,
    progress: records.length ? (records.length - waiting.length) / records.length : 0,
    end: () => setHeld(none),
  };
}
