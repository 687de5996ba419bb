import { use, useState } from 'react';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatchForOutcome } from '@/store/dispatch';
import { type ActionOutcome, withOwner } from '@/store/outcomes';
import { type WriteKind, writeKindOf } from '@/store/watchers';

import { UnsavedTrackerContext } from '../unsaved/unsavedTracker';
import { useOnePress } from './useOnePress';
import { useLateReload } from './useReloadListener';

type Made = AppAction | undefined | void;

interface Options<Press> {
  /** An earlier request got no response. */
  wasUnconfirmed: boolean;
  /** The action that a press sends, if it sends any. */
  actionOf: (press: Press) => Made | Promise<Made>;
  onEnd: (end: ActionOutcome, change: WriteKind) => void;
}

/**
 * Sends the user's input, one request at a time, and passes the outcome to `onEnd`. Nothing is sent as long as a
 * field shows what it can't read.
 */
export function useSend<Press>({ wasUnconfirmed, actionOf, onEnd }: Options<Press>) {
  const reloadLate = useLateReload();
  const [thing] = useState({});
  const fields = use(UnsavedTrackerContext);
  return useOnePress<Press>(async (wanted, goes) => {
    const wrong = fields?.wrongField();
    if (wrong) return void dialogs.tell('', wrong, 'warning');
    const action = await actionOf(wanted);
    if (!action) return;
    // While it is in flight, input no longer counts as unsaved: a new day must not restart the screen then.
    fields?.touch();
    goes();
    const end = await dispatchForOutcome(withOwner(thing, action, wasUnconfirmed));
    if (end === 'done') reloadLate();
    onEnd(end, writeKindOf(action)!);
  });
}
