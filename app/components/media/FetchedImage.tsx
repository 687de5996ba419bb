import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';

import { onBackOnline } from '@/platform/network';

/** Before the second try and those after it; then only a network that comes back makes another worth it. */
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
