import { useEffect, useState } from 'react';
import { Vibration } from 'react-native';

/** Milliseconds for which the note about an ignored press is shown. */
const SHOWN = 2000;

/** An ignored press may have been meant for the next garment, so the inspector has to notice it. */
export function useIgnoredPress() {
  const [ignored, setIgnored] = useState(0);
  useEffect(() => {
    if (!ignored) return;
    const timer = setTimeout(() => setIgnored(0), SHOWN);
    return () => clearTimeout(timer);
  }, [ignored]);
  return {
    isNoted: ignored > 0,
    note: () => {
      // The inspector is looking at the garment.
      Vibration.vibrate();
      setIgnored(count => count + 1);
    },
    clear: () => setIgnored(0),
  };
}

export type IgnoredPress = ReturnType<typeof useIgnoredPress>;
