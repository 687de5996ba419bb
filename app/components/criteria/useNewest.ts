import { useEffect, useRef } from 'react';

import { useAskFor } from '../hooks/useAsk';
import type { Question } from '../hooks/useReply';
import type { Sheet } from './useSheet';

/**
 * For a sheet that colleagues fill in too. The function given reads what is stored before it goes out, and tells what the
 * user has begun with, for `onNewest`; nothing where that couldn't be read.
 */
export function useNewest<R, Row, Head>({ of: { reply }, isChanged }: Sheet<R, Row, Head>) {
  const ask = useAskFor();
  const begun = useRef(reply);
  useEffect(() => {
    if (!isChanged || !begun.current) begun.current = reply;
  }, [reply, isChanged]);
  return async (question: Question<R>) => {
    const newest = await ask(question);
    return newest && { newest, begun: begun.current ?? newest };
  };
}
