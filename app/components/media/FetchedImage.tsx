import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageErrorEvent, type ImageProps } from 'react-native';

import { onBackOnline } from '@/platform/network';

interface Props extends Omit<ImageProps, 'onError'> {
  onError?: () => void;
}

/** Milliseconds before each retry. After the last one, only a returning network starts another. */
const PAUSES = [2000, 8000, 30_000];

/** Pictures that the server doesn't have, by their addresses: for some minutes they aren't requested again. */
const missing = new Set<string>();
/** In milliseconds; by then, a picture that was still being processed is there. */
const MISSING_LASTS = 5 * 60_000;

function noteMissing(uri: string) {
  missing.add(uri);
  setTimeout(() => missing.delete(uri), MISSING_LASTS);
}

/** iPhones report the status, Android a text that contains it, and browsers nothing. */
function isMissing({ nativeEvent }: ImageErrorEvent): boolean {
  const { error, responseCode } = nativeEvent as { error?: unknown; responseCode?: number };
  return [404, 410].includes(Number(responseCode ?? /\bcode=(\d+)/.exec(String(error))?.[1]));
}

/** A picture from the server. The platform tries once, which isn't enough on a poor line. */
export function FetchedImage({ source, onError, ...picture }: Props) {
  const uri = source instanceof Object && 'uri' in source ? (source.uri ?? '') : '';
  const isGone = missing.has(uri);
  const [tries, setTries] = useState(0);
  const [failed, setFailed] = useState(false);
  const tell = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (isGone) tell();
  }, [isGone]);
  useEffect(() => {
    if (!failed || isGone) return undefined;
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
  }, [failed, isGone, tries]);
  return (
    <Image
      key={tries}
      {...picture}
      source={isGone ? undefined : source}
      onError={event => {
        if (isMissing(event)) noteMissing(uri);
        setFailed(true);
        onError?.();
      }}
    />
  );
}
