import type { Change } from '@/store/watchers';

/** What went out without an answer, so that it may be stored: plain data, kept with what was entered. */
export interface Tried<V> {
  /** What the back end would have done. */
  change: Change;
  versions: readonly V[];
}

/** Without the versions that an answer has told of; nothing where none is left. */
export const triedBut = <V>(tried: Tried<V> | undefined, isTold: (version: V) => boolean) => {
  const versions = tried?.versions.filter(version => !isTold(version)) ?? [];
  return tried && versions.length ? { ...tried, versions } : undefined;
};

export const triedAgain = <V>(
  before: Tried<V> | undefined,
  version: V,
  /** Missing as long as nobody knows. */
  change: Change = 'adds',
): Tried<V> => ({
  change,
  versions: [...(before?.versions ?? []), version],
});
