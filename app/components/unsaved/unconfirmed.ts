import type { ActionOutcome } from '@/store/outcomes';
import type { WriteKind } from '@/store/watchers';

/**
 * Versions that were sent without a response, so that they may be saved. Plain data, as it is persisted with
 * the draft.
 */
export interface Unconfirmed<V> {
  /** Kind of request that was sent. */
  change: WriteKind;
  versions: readonly V[];
}

/** Removes the versions whose outcome is known. Returns undefined if none is left. */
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
  /** Undefined if the kind of request isn't known: it then counts as a create. */
  change: WriteKind = 'creates',
): Unconfirmed<V> => ({
  change,
  versions: [...(before?.versions ?? []), version],
});

/** Requests of a form or sheet that aren't known to be saved. */
export interface PendingSave<V> {
  /** Sent without a response. */
  unconfirmed?: Unconfirmed<V>;
  inFlight?: { went: V; change?: WriteKind };
}

/** Counts the request in flight as unconfirmed: if the app is killed now, nobody will know its outcome. */
export const withInFlight = <V>({ unconfirmed, inFlight }: PendingSave<V>) =>
  inFlight ? withVersion(unconfirmed, inFlight.went, inFlight.change) : unconfirmed;

/**
 * Returns what is still unconfirmed after a request has ended. A failure says nothing about earlier requests; a
 * success settles them all, or those for which `isTold` is true.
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
