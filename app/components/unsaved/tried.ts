import type { Change } from '@/store/watchers';

/** What went out without an answer, so that it may be stored: plain data, kept with what was entered. */
export interface Tried<V> {
  /** It would be a new record: sent again, it could be there twice. */
  adds: boolean;
  versions: readonly V[];
}

export const triedAgain = <V>(
  before: Tried<V> | undefined,
  change: Change | undefined,
  version: V,
): Tried<V> => ({
  adds: change === 'adds',
  versions: [...(before?.versions ?? []), version],
});
