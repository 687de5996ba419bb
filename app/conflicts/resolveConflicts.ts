import { changedFields, mergeBaseOf, pick } from '@/utils/merge';

import { confirmOverwrite } from './confirmOverwrite';

/**
 * How a colleague's value appears in the question about a conflict: the name of its field, or a function that
 * writes the whole line. Null if nobody has to be asked about the field, such as an id, or a value that another
 * field's line includes.
 */
export type ConflictLabels<R> = { [F in keyof R]-?: string | ((theirs: R) => string) | null };

/**
 * Merges the user's changes into the newest version of a record, before it is sent. If colleagues have changed
 * the same field, the user sees their value and chooses. Fields that are only valid `together` all come from
 * the user, or all from the colleague.
 *
 * Pass all versions in the format in which they are sent. Otherwise the user's own unconfirmed save could look
 * like a colleague's change, and the user would be asked about it.
 */
export async function resolveConflicts<R extends object>(
  own: R,
  known: readonly R[],
  newest: R,
  texts: ConflictLabels<R>,
  together?: (keyof R)[][],
): Promise<R> {
  const base = mergeBaseOf(own, known, newest);
  const changed = changedFields(own, base, together);
  const byOthers = changedFields(newest, base, together);
  const differing = changedFields(own, newest);
  const byBoth = differing.filter(field => changed.includes(field) && byOthers.includes(field));
  const theirs = byBoth.flatMap(field => {
    const text = texts[field];
    return typeof text === 'function' ? text(newest) : text ? `${text}: ${String(newest[field] ?? '')}` : [];
  });
  const replaces = await confirmOverwrite(theirs, 'Giữ bản của họ');
  const isTheirs = (field: keyof R) => !changed.includes(field) || (!replaces && byBoth.includes(field));
  // If a choice has emptied a field, `own` no longer has it: `pick` adds it as undefined.
  return { ...newest, ...own, ...pick(own, differing), ...pick(newest, differing.filter(isTheirs)) };
}
