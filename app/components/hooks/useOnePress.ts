import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { photosToCome } from '@/platform/filePicker/making';

/**
 * Runs `act` for the press of a button. Presses that come while it runs are ignored. Photos and files that were just
 * picked and aren't there yet are waited for. `act` calls `goes` once it has sent something: then `sending` is true.
 * `Press` is what a press asks for. If `act` returns another one, it runs again with that, once the component shows
 * its new values.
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
