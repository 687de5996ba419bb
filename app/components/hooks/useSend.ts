import { useEffect, useRef, useState } from 'react';

import { goesOnAs, isBegun } from '@/services/deed';
import type { AppAction } from '@/store/createReducer';
import { ownedBy } from '@/store/deeds';
import { perform } from '@/store/hooks';

import { useOnePress } from './useOnePress';
import { useLateReload } from './useRead';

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
  const empty = isEmpty ? entered : undefined;
  useEffect(() => {
    if (empty) owner.current = {};
  }, [empty]);

  return useOnePress(async (press: Press, goes) => {
    const action = await actionOf(press);
    if (!action) return;
    goes();
    const isStored = await perform(ownedBy(owner.current, action));
    if (isStored) {
      owner.current = {};
      reloadLate();
    } else if (!isEmpty) goesOnAs(entered, owner.current);
    onEnd?.(isStored);
  });
}
