import { useEffect, useRef } from 'react';

import { afterHearing } from '@/notices/senders';

import { type SignalledSlice, useSliceStatus } from '../screens/BusyAndError';

/**
 * A change that failed may be stored all the same, or refused because of another's. Gives what to call then, with how
 * to read again what was changed: that waits until the user has read the slice's error, which any load takes away.
 */
export function useDoubt(slice: SignalledSlice | undefined) {
  const { errorMessage } = useSliceStatus(slice);
  const readAgain = useRef<() => void>(undefined);
  const told = useRef('');
  useEffect(() => {
    if (errorMessage) told.current = errorMessage;
    else if (readAgain.current) {
      // Without network this fails too: the user knows.
      afterHearing(told.current, readAgain.current);
      readAgain.current = undefined;
    }
  }, [errorMessage]);
  return (read: () => void) => {
    if (slice) readAgain.current = read;
    else read();
  };
}
