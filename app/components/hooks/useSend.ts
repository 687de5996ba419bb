import { useState } from 'react';

import type { AppAction } from '@/store/createReducer';
import { send } from '@/store/dispatch';
import { type End, ownedBy } from '@/store/ends';
import { type Change, changeOf } from '@/store/watchers';

import { useOnePress } from './useOnePress';
import { useLateReload } from './useShown';

type Made = AppAction | undefined | void;

interface Options<Press> {
  /** An earlier try got no answer. */
  mayBeStored: boolean;
  /** The action that a press sends, if it sends any. */
  actionOf: (press: Press) => Made | Promise<Made>;
  onEnd: (end: End, change: Change) => void;
}

/** Sends what the user has entered, once at a time, and tells what became of it. */
export function useSend<Press>({ mayBeStored, actionOf, onEnd }: Options<Press>) {
  const reloadLate = useLateReload();
  const [thing] = useState({});
  return useOnePress<Press>(async (wanted, goes) => {
    const action = await actionOf(wanted);
    if (!action) return;
    goes();
    const end = await send(ownedBy(thing, action, mayBeStored));
    if (end === 'done') reloadLate();
    onEnd(end, changeOf(action)!);
  });
}
