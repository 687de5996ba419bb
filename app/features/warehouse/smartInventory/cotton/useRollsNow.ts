import { useReadAgain } from '@/components/hooks/useReadAgain';
import { AppGlobals } from '@/notices/AppGlobals';

import { getRollsAgain } from './requests';
import type { ScannedRoll } from './types';

interface Options {
  isDone: (roll: ScannedRoll) => boolean;
  /** Where those rolls are by now. */
  done: string;
  change: (next: (held: ScannedRoll[]) => ScannedRoll[]) => void;
}

/** Scanned rolls, as they are by now: those that are done leave the list, whether the phone has heard of it or not. */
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
