import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';

import { onBackOnline } from '@/platform/network';

/** Milliseconds before each retry. After the last one, only a returning network starts another. */
const PAUSES = [2000, 8000, 30_000];

/** A picture from the server. The platform tries once, which isn't enough on a poor line. */
export function FetchedImage({ onError, ...picture }: ImageProps) {
  const [tries, setTries] = useState(0);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    if (!failed) return undefined;
    const tryAgain = () => {
      setFailed(false);
      setTries(made => made + 1);
    };
    const timer = tries < PAUSES.length ? setTimeout(tryAgain, PAUSES[tries]) : undefined;
    const stopWatching = onBackOnline(tryAgain);
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [failed, tries]);
  return (
    <Image
      key={tries}
      {...picture}
      onError={event => {
        setFailed(true);
        onError?.(event);
      }}
    />
  );
}
