import type { ActionOutcome } from '@/store/outcomes';
import type { WriteKind } from '@/store/watchers';
import { afterChoice, type Dependents } from '@/utils/afterChoice';
import { pick } from '@/utils/merge';
import type { RecordId } from '@/utils/recordId';
import { toComparable } from '@/utils/toComparable';

import { differingFields, differs } from './differs';
import { type FormDraft, fromUnconfirmed, toUnconfirmed } from './drafts';
import { type PendingSave, unconfirmedAfter, withInFlight, withoutVersions } from './unconfirmed';

/**
 * State of a form. As in a reducer, each function below handles one event and returns the next state. That also
 * works once the form is closed, as a response can come later.
 */
export interface FormState<V> extends PendingSave<V> {
  value: V;
  /** Values before the user's input, or as last saved by the back end. */
  stored: V;
  /** Fields that both the user and others have changed, with the values that the user started from. */
  before?: Partial<V>;
  /**
   * `went`: the values as sent. `now`: what is saved if the request succeeds, with everything loaded or saved
   * since.
   */
  inFlight?: { went: V; now: V; change?: WriteKind };
  /** The user has tried to send the form: from then on it shows its errors. */
  pressed: boolean;
}

/** New values, or a function that returns them from the current ones. */
export type Entered<V> = Partial<V> | ((held: V) => Partial<V>);

/** Identifies the part of the form that is sent, if it holds several. */
type PartOf<V> = ((value: V) => RecordId) | undefined;

const fieldsOf = <V extends object>(held: V, entered: Entered<V>) =>
  typeof entered === 'function' ? entered(held) : entered;
const changed = <V extends object>(held: V, entered: Entered<V>): V => ({
  ...held,
  ...fieldsOf(held, entered),
});

const isPartOf =
  <V>(value: V, partOf: PartOf<V>) =>
  (version: V) =>
    !partOf || toComparable(partOf(version)) === toComparable(partOf(value));

export const startForm = <V>(start: V, given = start): FormState<V> => ({
  value: given,
  stored: start,
  pressed: false,
});

/** Restores a form from its draft, as it was written. `start` has today's default values. */
export function restoreForm<V extends object>(draft: FormDraft<V>, start: V): FormState<V> {
  // Fields that an update of the app has added. All versions get their defaults, or they would count as changed
  // by the user.
  const newFields = (Object.keys(start) as (keyof V)[]).filter(
    field => !(field in draft.saved || field in draft.value),
  );
  const complete = (version: V): V => ({ ...pick(start, newFields), ...version });

  const unconfirmed = fromUnconfirmed(draft.unconfirmed);
  return {
    value: complete(draft.value),
    // After an unconfirmed create, the user may start over on another day: with today's default values.
    stored: unconfirmed?.change === 'creates' ? start : complete(draft.saved),
    unconfirmed: unconfirmed && { ...unconfirmed, versions: unconfirmed.versions.map(complete) },
    pressed: false,
  };
}

/** Applies the user's input, and clears the fields that depend on it. */
export const applyInput = <V extends object>(
  form: FormState<V>,
  entered: Entered<V>,
  dependents?: Dependents<V>,
): FormState<V> => ({
  ...form,
  value: afterChoice(form.value, fieldsOf(form.value, entered), dependents),
});

/** Merges newly loaded values into the form. Fields that the user has changed stay. */
export function mergeLoaded<V extends object>(form: FormState<V>, read: Entered<V>): FormState<V> {
  const { stored, before, unconfirmed, inFlight } = form;
  const versions = unconfirmed?.versions ?? [];
  const enteredIn = (own: V) => [stored, ...versions].flatMap(version => differingFields(own, version));
  const withRead = (own: V): V => ({ ...changed(own, read), ...pick(own, enteredIn(own)) });

  const newest = changed(stored, read);
  const value = withRead(form.value);
  const entered = enteredIn(form.value);
  const differing = differingFields(value, newest).filter(field => entered.includes(field));
  // The default values of a new record can be loaded again, too. So an unconfirmed create only counts as saved
  // if the loaded values have changed and match a sent version.
  const tells =
    unconfirmed?.change !== 'creates' ||
    (differs(newest, stored) && versions.some(version => !differs(version, newest)));
  // The loaded values show that the unconfirmed request was saved. For a transition any reload is enough, as
  // the record's state shows the result.
  const isFound = unconfirmed?.change === 'transitions' || (tells && !differs(value, newest));
  return {
    ...form,
    value,
    stored: newest,
    before: pick({ ...stored, ...before }, differing),
    unconfirmed: isFound ? undefined : unconfirmed,
    inFlight: inFlight && { ...inFlight, now: withRead(inFlight.now) },
  };
}

/** Sets values that the back end has saved. */
export const setSaved = <V extends object>(form: FormState<V>, taken: Entered<V>): FormState<V> => ({
  ...form,
  value: changed(form.value, taken),
  stored: changed(form.stored, taken),
  inFlight: form.inFlight && { ...form.inFlight, now: changed(form.inFlight.now, taken) },
});

export const markSubmitted = <V>(form: FormState<V>): FormState<V> => ({ ...form, pressed: true });

export const markSent = <V>(form: FormState<V>, went: V, change?: WriteKind): FormState<V> => ({
  ...form,
  inFlight: { went, now: went, change },
});

/** Handles the end of a request. If only a part was sent, `setSaved` has already set what was saved of it. */
export function settleForm<V>(
  { inFlight, ...form }: FormState<V>,
  end: ActionOutcome,
  change: WriteKind,
  partOf?: PartOf<V>,
): FormState<V> {
  const { went, now } = inFlight!;
  const unconfirmed = unconfirmedAfter({ ...form, inFlight }, end, change, isPartOf(went, partOf));
  if (end !== 'done') return { ...form, unconfirmed };
  if (partOf) return { ...form, pressed: false, unconfirmed };
  return { value: form.value, stored: now, pressed: false };
}

/**
 * Discards the user's input, except for what `except` returns. Values in flight stay, as they can't be taken
 * back. An unconfirmed update stays unconfirmed: if it was saved, the old values have to be saved again.
 */
export function resetForm<V>(
  form: FormState<V>,
  partOf?: PartOf<V>,
  except?: (entered: V) => Partial<V>,
): FormState<V> {
  const { value, stored, unconfirmed, inFlight } = form;
  if (inFlight) return { ...form, value: { ...inFlight.now, ...except?.(value) } };
  return {
    value: { ...stored, ...except?.(value) },
    stored,
    unconfirmed:
      unconfirmed?.change === 'updates' ? unconfirmed : withoutVersions(unconfirmed, isPartOf(value, partOf)),
    pressed: false,
  };
}

/** Whether `resetForm` would discard anything. */
export const canReset = <V extends object>({ value, stored, unconfirmed, inFlight }: FormState<V>) =>
  !inFlight && (unconfirmed?.change !== 'updates' || differs(value, stored));

/**
 * For a form that the user has closed after a question: discards what was changed since sending, but not what
 * is in flight.
 */
export const dropEdits = <V>(form: FormState<V>): FormState<V> =>
  form.inFlight ? { ...form, value: form.inFlight.now } : form;

/** Unconfirmed versions of the part that the form shows. */
export const unconfirmedOf = <V>({ value, unconfirmed }: FormState<V>, partOf?: PartOf<V>) => {
  const isIt = isPartOf(value, partOf);
  return withoutVersions(unconfirmed, version => !isIt(version));
};

/** The version that the user started from, and the versions sent since without a response. */
export const baseVersionsOf = <V>(form: FormState<V>, partOf?: PartOf<V>): readonly V[] => [
  { ...form.stored, ...form.before },
  ...(unconfirmedOf(form, partOf)?.versions ?? []),
];

/** Whether the form has input that is neither saved nor in flight. */
export function isUnsaved<V extends object>(
  form: FormState<V>,
  matters?: (value: V) => boolean,
  partOf?: PartOf<V>,
): boolean {
  const { value, stored, inFlight } = form;
  const unconfirmed = unconfirmedOf(form, partOf);
  // An unconfirmed update may have been saved: any other values then have to be saved, even the old ones.
  const isSetBack =
    unconfirmed?.change === 'updates' && unconfirmed.versions.some(version => differs(value, version));
  return isSetBack || ((matters?.(value) ?? true) && differs(value, inFlight?.now ?? stored));
}

/** Draft of the form; undefined if there is nothing to keep. */
export function toDraft<V extends object>(
  form: FormState<V>,
  matters?: (value: V) => boolean,
  partOf?: PartOf<V>,
): FormDraft<V> | undefined {
  const unconfirmed = withInFlight(form);
  // Another part that got no response only counts as long as its input is still there.
  const isPending = form.inFlight !== undefined || unconfirmedOf(form, partOf) !== undefined;
  if (!isPending && !isUnsaved(form, matters, partOf)) return undefined;
  return {
    value: form.value,
    saved: baseVersionsOf(form)[0],
    unconfirmed: toUnconfirmed(unconfirmed),
  };
}
