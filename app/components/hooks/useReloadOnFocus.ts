import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Loads again when the screen comes back into view; what loads at its opening is the screen's own. */
export function useReloadOnFocus(load: () => void) {
  const focused = useIsFocused();
  const left = useRef(false);
  const reload = useEffectEvent(load);
  useEffect(() => {
    if (!focused) left.current = true;
    else if (left.current) {
      left.current = false;
      reload();
    }
  }, [focused]);
}
