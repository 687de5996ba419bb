/**
 * A record as the back end had it when it was asked, with the fields that have changed on the phone since: `asked` is
 * what was held then, `now` what is held now.
 */
export function withChanges<R extends object>(reply: R, asked: R | undefined, now: R | undefined): R {
  const held = Object.entries(now ?? {});
  const changed = held.filter(([field, value]) => value !== asked?.[field as keyof R]);
  return asked && changed.length ? { ...reply, ...Object.fromEntries(changed) } : reply;
}
