import type { ActionOutcome } from '@/store/outcomes';
import type { WriteKind } from '@/store/watchers';

/** What went out without an answer, so that it may be stored: plain data, kept with what was entered. */
export interface Unconfirmed<V> {
  /** What the back end would have done. */
  change: WriteKind;
  versions: readonly V[];
}

/** Without the versions that an answer has told of; nothing where none is left. */
export const withoutVersions = <V>(
  unconfirmed: Unconfirmed<V> | undefined,
  isTold: (version: V) => boolean,
) => {
  const versions = unconfirmed?.versions.filter(version => !isTold(version)) ?? [];
  return unconfirmed && versions.length ? { ...unconfirmed, versions } : undefined;
};

export const withVersion = <V>(
  before: Unconfirmed<V> | undefined,
  version: V,
  /** Missing as long as nobody knows. */
  change: WriteKind = 'creates',
): Unconfirmed<V> => ({
  change,
  versions: [...(before?.versions ?? []), version],
});

/** What of a form or sheet went out and isn't known to be stored. */
export interface PendingSave<V> {
  /** What got no answer. */
  unconfirmed?: Unconfirmed<V>;
  /** On its way to the back end. */
  inFlight?: { went: V; change?: WriteKind };
}

/** Should the app end now, nobody will know what became of what is on its way. */
export const withInFlight = <V>({ unconfirmed, inFlight }: PendingSave<V>) =>
  inFlight ? withVersion(unconfirmed, inFlight.went, inFlight.change) : unconfirmed;

/**
 * What may be stored once that has ended. A refusal tells nothing of the tries before; what was stored answers for them, or
 * for those that `isTold` names.
 */
export function unconfirmedAfter<V>(
  { unconfirmed, inFlight }: PendingSave<V>,
  end: ActionOutcome,
  change: WriteKind,
  isTold: (version: V) => boolean = () => true,
) {
  if (end === 'unconfirmed') return withVersion(unconfirmed, inFlight!.went, change);
  return end === 'failed' ? unconfirmed : withoutVersions(unconfirmed, isTold);
}
