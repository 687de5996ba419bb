import { useReadAgain } from '@/components/hooks/useReadAgain';
import { AppGlobals } from '@/notices/AppGlobals';

import { getRollsAgain } from './requests';
import type { ScannedRoll } from './types';

interface Options {
  isDone: (roll: ScannedRoll) => boolean;
  /** Part of the message that says where these rolls are now. */
  done: string;
  change: (next: (held: ScannedRoll[]) => ScannedRoll[]) => void;
}

/** Reloads scanned rolls and removes those that are done, as the response to a save may have been lost. */
export function useRollsNow(rolls: readonly ScannedRoll[], { isDone, done, change }: Options) {
  const take = (now: ScannedRoll[]) => {
    const count = now.filter(isDone).length;
    if (count) AppGlobals.showToast({ type: 'success', text1: `${count} cây ${done}` });
    change(held =>
      held.map(roll => now.find(({ id }) => id === roll.id) ?? roll).filter(roll => !isDone(roll)),
    );
  };
  useReadAgain(rolls.length ? getRollsAgain(rolls, take) : undefined);
}
