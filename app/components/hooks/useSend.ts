import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { goesOnAs, isBegun } from '@/services/deed';
import type { AppAction } from '@/store/createReducer';
import { ownedBy } from '@/store/deeds';
import { perform } from '@/store/hooks';

import { useOnePress } from './useOnePress';
import { reloadShown, useLateReload } from './useRead';

type Made = AppAction | undefined | void;

interface Options<Press> {
  /** All that the user has entered. Kept elsewhere and entered again, it is still the same. */
  entered: object;
  /** Nothing is entered: what comes next is something else. */
  isEmpty: boolean;
  /** The action that a press sends, if it sends any. */
  actionOf: (press: Press) => Made | Promise<Made>;
  onEnd?: (isStored: boolean) => void;
}

/**
 * Sends what the user has entered. Until it is stored it is one and the same to the back end, however often it is sent
 * and corrected.
 */
export function useSend<Press>({ entered, isEmpty, actionOf, onEnd }: Options<Press>) {
  const reloadLate = useLateReload();
  const [first] = useState(() => (isBegun(entered) ? entered : {}));
  const owner = useRef<object>(first);
  const unanswered = useRef(false);
  const giveUp = useEffectEvent(() => {
    // It may be stored all the same. Screens that close with it are gone by then, and read nothing.
    if (unanswered.current) queueMicrotask(reloadShown);
    unanswered.current = false;
  });
  const empty = isEmpty ? entered : undefined;
  useEffect(() => {
    if (!empty) return;
    owner.current = {};
    giveUp();
  }, [empty]);
  useEffect(() => () => giveUp(), []);

  return useOnePress(async (press: Press, goes) => {
    const action = await actionOf(press);
    if (!action) return;
    goes();
    const sent = owner.current;
    const isStored = await perform(ownedBy(sent, action));
    unanswered.current = !isStored && isBegun(sent);
    if (isStored || unanswered.current) reloadLate(isStored);
    if (isStored) owner.current = {};
    else if (!isEmpty) goesOnAs(entered, sent);
    onEnd?.(isStored);
  });
}
