import { toComparable } from './toComparable';

/*
 * Merges what the user has changed with what colleagues have saved meanwhile. The versions come in this order:
 * the user's `own`, the `base` that the user started from, and the `newest` one that is saved.
 */

type Fields<R> = (keyof R)[];

/** The fields that have changed, and those that are only valid `together` with one of them. */
export function changedFields<R extends object>(own: R, base: R, together: Fields<R>[] = []): Fields<R> {
  const isChanged = (field: keyof R) =>
    own[field] !== base[field] && toComparable(own[field]) !== toComparable(base[field]);
  return (Object.keys({ ...base, ...own }) as Fields<R>).filter(
    field => isChanged(field) || together.some(group => group.includes(field) && group.some(isChanged)),
  );
}

export const pick = <R extends object>(record: R, fields: Fields<R>) =>
  Object.fromEntries(fields.map(field => [field, record[field]])) as Partial<R>;

/**
 * The base of the merge if some of the user's saves are unconfirmed. `known` has the version that the user
 * started from, then the unconfirmed ones. Each field is taken from the known version that is saved now, or
 * else from one that differs from the user's current value.
 */
export function mergeBaseOf<R extends object>(own: R, known: readonly R[], newest: R): R {
  const [base, ...tried] = known;
  if (!tried.length) return base;
  const fields = Object.keys({ ...base, ...own }) as Fields<R>;
  const versionOf = (field: keyof R) => {
    const isIn = (record: R) => (version: R) => toComparable(version[field]) === toComparable(record[field]);
    const isInOwn = isIn(own);
    return known.find(isIn(newest)) ?? known.find(version => !isInOwn(version)) ?? base;
  };
  return { ...base, ...Object.fromEntries(fields.map(field => [field, versionOf(field)[field]])) };
}

/**
 * The newest record, but with the user's known version of a field if both mean the same, such as rows that have
 * only got their numbers: otherwise that would look like a colleague's change. `sense` returns what a field
 * means.
 */
export function inKnownWords<R extends object>(
  newest: R,
  known: readonly R[],
  sense: { [F in keyof R]?: (value: R[F]) => unknown },
): R {
  const fields = Object.keys(sense) as Fields<R>;
  const same = fields.map(field => {
    const isIt = ({ [field]: value }: R) =>
      toComparable(sense[field]!(value)) === toComparable(sense[field]!(newest[field]));
    return [field, (known.find(isIt) ?? newest)[field]];
  });
  return { ...newest, ...Object.fromEntries(same) };
}

/** The newest record, with the fields that have changed on the phone. */
export function rebaseRecord<R extends object>(
  own: R | undefined,
  base: R | undefined,
  newest: R,
  together?: Fields<R>[],
): R {
  const changed = own && base ? changedFields(own, base, together) : [];
  return changed.length ? { ...newest, ...pick(own!, changed) } : newest;
}

/**
 * The newest list, with the items that the user has added and without those they have removed. One of the
 * `known` versions may be saved already, so an item that the user has added and removed again is left out too.
 */
export function rebaseList<T>(
  own: readonly T[],
  known: readonly (readonly T[])[],
  newest: readonly T[],
  isSame: (one: T, other: T) => boolean,
): T[] {
  const isIn = (one: T) => (list: readonly T[]) => list.some(other => isSame(one, other));
  return [
    ...newest.filter(one => isIn(one)(own) || !known.some(isIn(one))),
    // An item that is in all known versions, but not in the newest one, was removed by a colleague.
    ...own.filter(one => !isIn(one)(newest) && !known.every(isIn(one))),
  ];
}

/** Fills the empty fields of a record from another version of it, such as its row in the list. */
export const filledBy = <R extends object>(record: R, other: Partial<R> | undefined): R => {
  const lacks = (field: keyof R) => record[field] == null || record[field] === '';
  return other ? { ...record, ...pick(other as R, (Object.keys(other) as Fields<R>).filter(lacks)) } : record;
};
