type Fields<R> = (keyof R)[];

/** The fields that have changed since `asked`, with those that are only true `together` with one of them. */
export function changedFields<R extends object>(asked: R, now: R, together: Fields<R>[] = []): Fields<R> {
  const isChanged = (field: keyof R) => now[field] !== asked[field];
  return (Object.keys(now) as Fields<R>).filter(
    field => isChanged(field) || together.some(group => group.includes(field) && group.some(isChanged)),
  );
}

export const pick = <R extends object>(record: R, fields: Fields<R>) =>
  Object.fromEntries(fields.map(field => [field, record[field]])) as Partial<R>;

/**
 * A record as the back end had it when it was asked, with the fields that have changed on the phone since: `asked` is
 * what was held then, `now` what is held now.
 */
export function withChanges<R extends object>(
  reply: R,
  asked: R | undefined,
  now: R | undefined,
  together?: Fields<R>[],
): R {
  const changed = asked && now ? changedFields(asked, now, together) : [];
  return changed.length ? { ...reply, ...pick(now!, changed) } : reply;
}
