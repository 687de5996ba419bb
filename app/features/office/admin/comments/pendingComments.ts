import { type PagedRows, withoutRow } from '@/store/pagedList';
import { sectionsBy } from '@/utils/sectionsBy';

import type { PendingComment, PendingComments } from './types';

/** Titles that differ in letter case only are one news item's. */
export const groupCommentsByNews = (comments: PendingComment[]) =>
  sectionsBy(comments, ({ tinTucTieuDe }) => tinTucTieuDe.toUpperCase());

/**
 * Removes a comment that was accepted or deleted. The sections keep their order: regrouping could swap two news
 * items, and the next press, which deletes at once, would hit a comment that the user hasn't read.
 */
export const withoutComment = (held: PendingComments, id: number): PendingComments => ({
  ...withoutRow(held, id),
  prepareData: held.prepareData
    .map(section => ({ ...section, data: section.data.filter(comment => comment.id !== id) }))
    .filter(({ data }) => data.length),
});

/**
 * Groups a list that has got another page, without the comments that were accepted or deleted while the request
 * was in flight. The news items on the screen keep their order.
 */
export function withPage(
  asked: PendingComments,
  now: PendingComments,
  list: PagedRows<PendingComment>,
): PendingComments {
  const shown = now.prepareData.map(({ key }) => key);
  const rank = ({ key }: { key: string }) => (shown.includes(key) ? shown.indexOf(key) : shown.length);
  const prepareData = groupCommentsByNews(list.results).sort((one, other) => rank(one) - rank(other));
  const joined = { ...now, ...list, prepareData };
  const left = new Set(now.results);
  return asked.results.reduce(
    (held, comment) => (left.has(comment) ? held : withoutComment(held, comment.id)),
    joined,
  );
}
