import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { photosToCome } from '@/platform/filePicker/making';
import { goesOnAs, isBegun } from '@/services/deed';
import type { AppAction } from '@/store/createReducer';
import { ownedBy } from '@/store/deeds';
import { perform } from '@/store/hooks';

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
 * Sends what the user has entered, one press at a time, and with the photos that are still being made smaller at that
 * press. Until it is stored it is one and the same to the back end, however often it is sent and corrected.
 */
export function useSend<Press>({ entered, isEmpty, actionOf, onEnd }: Options<Press>) {
  const [pressed, setPressed] = useState<{ press: Press }>();
  const [sending, setSending] = useState(false);
  const busy = useRef(false);
  const reloadLate = useLateReload();

  const [first] = useState(() => (isBegun(entered) ? entered : {}));
  const owner = useRef<object>(first);
  const empty = isEmpty ? entered : undefined;
  useEffect(() => {
    if (empty) owner.current = {};
  }, [empty]);

  const store = useEffectEvent(async (press: Press) => {
    const action = await actionOf(press);
    if (!action) return;
    setSending(true);
    const isStored = await perform(ownedBy(owner.current, action));
    if (isStored) {
      owner.current = {};
      reloadLate();
    } else if (!isEmpty) goesOnAs(entered, owner.current);
    onEnd?.(isStored);
  });
  useEffect(() => {
    if (!pressed) return;
    void store(pressed.press).finally(() => {
      busy.current = false;
      setSending(false);
    });
  }, [pressed]);

  const begin = async (press: Press) => {
    if (busy.current) return;
    busy.current = true;
    const photos = photosToCome();
    if (photos) {
      setSending(true);
      await photos;
    }
    // Not before all that was entered is there.
    setPressed({ press });
  };
  return { sending, press: (press: Press) => void begin(press) };
}
