import type { Change } from '@/store/watchers';

/** What went out without an answer, so that it may be stored: plain data, kept with what was entered. */
export interface Tried<V> {
  /** What the back end would have done. */
  change: Change;
  versions: readonly V[];
}

export const triedAgain = <V>(
  before: Tried<V> | undefined,
  version: V,
  /** Missing as long as nobody knows. */
  change: Change = 'adds',
): Tried<V> => ({
  change,
  versions: [...(before?.versions ?? []), version],
});
