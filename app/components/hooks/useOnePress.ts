import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { photosToCome } from '@/platform/filePicker/making';

/**
 * Runs `act` when a button is pressed, and ignores further presses while it runs. First waits for photos and
 * files that the user has just picked and that aren't ready yet. `act` calls `goes` once it has sent something:
 * then `sending` is true.
 * `Press` says what a press is for. If `act` returns another one, it runs again with that, after the component
 * has re-rendered with its new values.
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
