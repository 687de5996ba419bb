import { useEffect, useEffectEvent, useState } from 'react';

import { staleListeners } from '@/store/staleCheck';

/** Calls `tell` when a change wasn't sent because its record is stale, as long as `isOn`. */
export function useWhenStale(tell: () => void, isOn: boolean) {
  const tellNow = useEffectEvent(tell);
  useEffect(() => {
    if (!isOn) return;
    const listener = () => tellNow();
    staleListeners.add(listener);
    return () => void staleListeners.delete(listener);
  }, [isOn]);
}

/**
 * The record as it was when a sheet about it opened: `useAsOpened(check, refusing)`. What the user enters there
 * is about that version, also if the screen behind the sheet has been reloaded meanwhile. While the sheet is
 * closed, it is the current record, and so it is once the user has been told that the former one is stale:
 * otherwise every retry would fail.
 */
export function useAsOpened<R>(record: R, isOpen: boolean): R {
  const [held, hold] = useState({ record, isOpen, isStale: false });
  useWhenStale(() => hold({ ...held, isStale: true }), isOpen);
  if (held.isOpen === isOpen) return isOpen && !held.isStale ? held.record : record;
  hold({ record, isOpen, isStale: false });
  return record;
}
