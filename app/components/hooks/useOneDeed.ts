import { useRef } from 'react';

import type { AppAction } from '@/store/createReducer';
import { mayBeDone, ownedBy } from '@/store/deeds';

/**
 * For a screen that sends what was typed without `useForm`: after a lost answer it is still the same to the back end,
 * however it was corrected, so that nothing is booked twice.
 */
export function useOneDeed() {
  const first = useRef<AppAction>(undefined);
  return <A extends AppAction>(action: A): A => {
    if (first.current && mayBeDone(first.current)) ownedBy(first.current, action);
    else first.current = action;
    return action;
  };
}
