import { changedFields, mergeBaseOf, pick } from '@/utils/merge';

import { confirmOverwrite } from './confirmOverwrite';

/**
 * How a version of others reads: the name of its field, or a whole line. Null where nobody has to be asked, as of an id that
 * goes along, or of what is told with another field.
 */
export type ConflictLabels<R> = { [F in keyof R]-?: string | ((theirs: R) => string) | null };

/**
 * A whole record to send: the newest, with what the user has changed. Where others have changed the same field too, he sees
 * theirs and says which version stays. Fields that are only true `together` are all his or all theirs.
 *
 * All versions come as they are sent. As it is typed or chosen the user's own lost try can read otherwise than it is stored,
 * and he would be asked about himself.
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
  // A field that a choice has emptied isn't in his own any more.
  return { ...newest, ...own, ...pick(own, differing), ...pick(newest, differing.filter(isTheirs)) };
}
