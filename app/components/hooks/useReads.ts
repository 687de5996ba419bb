import { useEffect } from 'react';

import { dispatch } from '@/store/hooks';
import { abandon } from '@/store/watchers';

/**
 * Gives up what a screen reads with actions of this type once it no longer `waits`. On a poor network the read
 * could hang for a minute, and all that time cover the next screen with the busy sign of the slice they share.
 */
export function useReads(type: string, waits = true) {
  useEffect(() => (waits ? () => void dispatch(abandon(type)) : undefined), [type, waits]);
}
