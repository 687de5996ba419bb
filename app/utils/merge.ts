import { toComparable } from './toComparable';

/*
 * What the user has changed and what others have stored meanwhile, put together. Of the three versions it is always first his
 * `own`, then what he had `begun` with, then the `newest` that is stored.
 */

type Fields<R> = (keyof R)[];

/** The fields that have changed, with those that are only true `together` with one of them. */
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
 * What the user has begun with, where versions of his own have gone out since without an answer: `known` has all, the first
 * as it was when he began. Of each field it is the one that is stored by now, or else one that he has changed.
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
 * The newest record, with the versions that the user knows of what says the same in other words, such as rows that have got
 * their numbers: `sense` gives what a field says. The others can't be taken for a colleague's then.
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
 * The newest list, with what the user has added and without what he has taken out: of his `known` versions some may be stored,
 * so what he has taken out again goes too.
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
    // What he has always known was taken out by another.
    ...own.filter(one => !isIn(one)(newest) && !known.every(isIn(one))),
  ];
}

/** A record with what it lacks from another version of it, such as its row on the list that has led to it. */
export const filledBy = <R extends object>(record: R, other: Partial<R> | undefined): R => {
  const lacks = (field: keyof R) => record[field] == null || record[field] === '';
  return other ? { ...record, ...pick(other as R, (Object.keys(other) as Fields<R>).filter(lacks)) } : record;
};
