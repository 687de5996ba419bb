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
  /** The owner of the deed (see `ownedBy`), if an earlier try was made before this component was there. */
  thing?: object;
  /** The action that a press sends, if it sends any. */
  actionOf: (press: Press) => Made | Promise<Made>;
  onEnd?: (outcome: Outcome) => void;
}

/**
 * Sends what the user has entered, and tells what became of it. All tries, also corrected ones, are the same `Deed`
 * until one of them is stored: the back end does it once. What is entered after that is a new one.
 */
export function useSend<Press>({ thing: given = {}, actionOf, onEnd }: Options<Press>) {
  const reloadLate = useLateReload();
  const [first] = useState(given);
  const thing = useRef(first);
  /** The last try got no answer. If the user gives up now, the screen is read again to show whether it was stored. */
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
    // A back end without keys can't tell whether the record was stored: the user has to see it on the screen.
    else if (inDoubt.current && !EnvConfig.KNOWS_KEYS) reloadInDoubt();
    else if (inDoubt.current) reloadLate(reloadInDoubt);
    onEnd?.(outcome);
    if (isStored) thing.current = {};
  });
  /** Ends the entry: what is sent from now on is a new one. */
  const next = () => {
    thing.current = {};
    if (inDoubt.current) reloadShown();
    inDoubt.current = false;
  };
  return { sending, press, thing, next };
}
