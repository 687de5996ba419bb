import { appendPage, withoutRow } from '@/store/pagedList';
import { sectionsBy } from '@/utils/sectionsBy';

import type { PendingComment, PendingComments } from './types';

/** Titles that differ in letter case only are one news item's. */
export const groupCommentsByNews = (comments: PendingComment[]) =>
  sectionsBy(comments, ({ tinTucTieuDe }) => tinTucTieuDe.toUpperCase());

/**
 * Takes out a comment that was accepted or deleted. The others stay where they are: grouped anew, a news item could
 * change places with another, and the next press, which deletes at once, would hit a comment that nobody has read.
 */
export const withoutComment = (held: PendingComments, id: number): PendingComments => ({
  ...withoutRow(held, id),
  prepareData: held.prepareData
    .map(section => ({ ...section, data: section.data.filter(comment => comment.id !== id) }))
    .filter(({ data }) => data.length),
});

/** What is held once a page has arrived, less what was accepted or deleted since it was asked for. */
export function withPage(
  asked: PendingComments,
  now: PendingComments,
  rows: PendingComment[],
  loadMore: boolean,
): PendingComments {
  const list = appendPage(asked, rows, loadMore);
  const joined = { ...now, ...list, prepareData: groupCommentsByNews(list.results) };
  const left = new Set(now.results);
  return asked.results.reduce(
    (held, comment) => (left.has(comment) ? held : withoutComment(held, comment.id)),
    joined,
  );
}
