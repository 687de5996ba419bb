import { appendPage, removeById } from '@/store/pagedList';
import { asText } from '@/utils/common';
import { sectionsBy } from '@/utils/sectionsBy';

import type { PendingComment, PendingComments } from './types';

/** Titles that differ in letter case only are one news item's. */
export const groupCommentsByNews = (comments: PendingComment[]) =>
  sectionsBy(comments, ({ tinTucTieuDe }) => asText(tinTucTieuDe).toUpperCase());

/**
 * Takes out a comment that was accepted or deleted. Those after it move up on the back end's pages, so the pages no
 * longer held whole will be asked for again.
 */
export function withoutComment(held: PendingComments, id: number): PendingComments {
  const results = removeById(held.results, id);
  const page = Math.min(held.page, Math.floor(results.length / held.pageSize));
  return { ...held, results, page, prepareData: groupCommentsByNews(results) };
}

/** What is held once a page has arrived, less what was accepted or deleted since it was asked for. */
export function withPage(
  asked: PendingComments,
  now: PendingComments,
  rows: PendingComment[],
  loadMore: boolean,
): PendingComments {
  const list = appendPage(asked, rows, loadMore);
  const joined: PendingComments = {
    ...list,
    pageSize: loadMore ? asked.pageSize : Math.max(list.results.length, 1),
    prepareData: groupCommentsByNews(list.results),
  };
  const left = new Set(now.results);
  return asked.results.reduce(
    (held, comment) => (left.has(comment) ? held : withoutComment(held, comment.id)),
    joined,
  );
}
