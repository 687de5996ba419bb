import type { End } from '@/store/ends';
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

/** What of a form or sheet went out and isn't known to be stored. */
export interface Out<V> {
  /** What got no answer. */
  tried?: Tried<V>;
  /** On its way to the back end. */
  onItsWay?: { went: V; change?: Change };
}

/** Should the app end now, nobody will know what became of what is on its way. */
export const mayBeStored = <V>({ tried, onItsWay }: Out<V>) =>
  onItsWay ? triedAgain(tried, onItsWay.went, onItsWay.change) : tried;

/**
 * What may be stored once that has ended. A refusal tells nothing of the tries before; what was stored answers for them, or
 * for those that `isTold` names.
 */
export function triedAfter<V>(
  { tried, onItsWay }: Out<V>,
  end: End,
  change: Change,
  isTold: (version: V) => boolean = () => true,
) {
  if (end === 'unclear') return triedAgain(tried, onItsWay!.went, change);
  return end === 'failed' ? tried : triedBut(tried, isTold);
}
