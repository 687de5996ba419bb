import { useRef, useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { hasKeptFormer, mayBeDone, ownedBy } from '@/store/deeds';
import { perform } from '@/store/hooks';
import { reloadInDoubt } from '@/store/workers';

import { useOnePress } from './useOnePress';
import { useLateReload } from './useRead';

type Made = AppAction | undefined | void;

/**
 * What became of it: `former` where the back end has kept what was sent before it was corrected, `unknown` where no
 * answer came.
 */
export type Outcome = 'stored' | 'former' | 'refused' | 'unknown';

interface Options<Press> {
  /** What stands for the thing that is entered, where it was sent before. */
  thing?: object;
  /** The action that a press sends, if it sends any. */
  actionOf: (press: Press) => Made | Promise<Made>;
  onEnd?: (outcome: Outcome) => void;
}

/**
 * Sends what the user has entered. Until it is stored it is one and the same thing to the back end, however often it is
 * sent and corrected; what is entered after that is another.
 */
export function useSend<Press>({ thing: given = {}, actionOf, onEnd }: Options<Press>) {
  const reloadLate = useLateReload();
  const [first] = useState(given);
  const thing = useRef(first);
  const { sending, press } = useOnePress<Press>(async (wanted, goes) => {
    const action = await actionOf(wanted);
    if (!action) return;
    goes();
    const isStored = await perform(ownedBy(thing.current, action));
    const outcome = isStored
      ? hasKeptFormer(action)
        ? 'former'
        : 'stored'
      : mayBeDone(action)
        ? 'unknown'
        : 'refused';
    if (isStored) reloadLate();
    // Perhaps it is there already: what is shown tells.
    else if (outcome === 'unknown') reloadInDoubt();
    onEnd?.(outcome);
    if (isStored) thing.current = {};
  });
  return { sending, press, thing, next: () => void (thing.current = {}) };
}
