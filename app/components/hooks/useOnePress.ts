import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { photosToCome } from '@/platform/filePicker/making';

/**
 * Does what a press asks for: one at a time, and not before the photos that are still being made smaller at it are there.
 * `act` calls `goes` once something is on its way. It may give a further press, which sees what has changed by then.
 */
export function useOnePress<Press>(act: (press: Press, goes: () => void) => Promise<Press | void>) {
  const [pressed, setPressed] = useState<{ press: Press }>();
  const [sending, setSending] = useState(false);
  const busy = useRef(false);

  const goes = () => setSending(true);
  const actNow = useEffectEvent(async (press: Press) => {
    let next: Press | void = undefined;
    try {
      next = await act(press, goes);
    } finally {
      if (next) setPressed({ press: next });
      else {
        busy.current = false;
        setSending(false);
      }
    }
  });
  useEffect(() => {
    if (pressed) void actNow(pressed.press);
  }, [pressed]);

  const begin = async (press: Press) => {
    if (busy.current) return;
    busy.current = true;
    const photos = photosToCome();
    if (photos) {
      goes();
      await photos;
    }
    setPressed({ press });
  };
  return { sending, press: (press: Press) => void begin(press) };
}
