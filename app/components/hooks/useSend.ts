import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { EnvConfig } from '@/config/EnvConfig';
import type { AppAction } from '@/store/createReducer';
import { hasKeptFormer, mayBeDone, ownedBy } from '@/store/deeds';
import { perform } from '@/store/dispatch';
import { reloadInDoubt } from '@/store/workers';

import { useOnePress } from './useOnePress';
import { reloadShown, useLateReload } from './useRead';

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
  /** It got no answer. Who doesn't send it again sees what became of it. */
  const inDoubt = useRef(false);
  const giveUp = useEffectEvent(() => {
    if (inDoubt.current) queueMicrotask(reloadShown);
    inDoubt.current = false;
  });
  useEffect(() => () => giveUp(), []);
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
    inDoubt.current = outcome === 'unknown';
    if (isStored) reloadLate();
    // Only what is shown can tell whether it is there.
    else if (inDoubt.current && !EnvConfig.KNOWS_KEYS) reloadInDoubt();
    else if (inDoubt.current) reloadLate(reloadInDoubt);
    onEnd?.(outcome);
    if (isStored) thing.current = {};
  });
  /** What is entered from now on is something else. */
  const next = () => {
    thing.current = {};
    if (inDoubt.current) reloadShown();
    inDoubt.current = false;
  };
  return { sending, press, thing, next };
}
