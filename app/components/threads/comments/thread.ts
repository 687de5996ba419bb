import { removeById, withoutRow } from '@/store/pagedList';
import { phrase } from '@/utils/phrase';

import type { Said } from '../lost';
import type { CommentThread, ThreadComment, WrittenComment } from './types';

const withResults = (
  { comments }: CommentThread,
  change: (results: ThreadComment[]) => ThreadComment[],
): CommentThread['comments'] => ({ ...comments, results: change(comments.results) });

/** Sets the replies to a comment, and the comment's number of replies. */
export const withReplies = (
  thread: CommentThread,
  parent: number,
  replies: ThreadComment[],
): CommentThread => ({
  comments: withResults(thread, comments =>
    comments.map(comment => (comment.id === parent ? { ...comment, child: replies.length } : comment)),
  ),
  childComments: { ...thread.childComments, [parent]: replies },
});

/**
 * Puts the reloaded first page into the thread. The replies are dropped, and reloaded when the user wants to
 * see them.
 */
export function withNewestPage({ comments }: CommentThread, page: ThreadComment[]): CommentThread {
  const { results } = comments;
  const last = results.findLastIndex(({ id }) => page.some(comment => comment.id === id));
  return {
    comments:
      last < 0
        ? // No known comment is on the page, so there may be others in between: the list starts over with this page.
          { ...comments, results: page, page: 1, next: true, awaited: false }
        : { ...comments, results: [...page, ...results.slice(last + 1)] },
    childComments: {},
  };
}

export function withoutComment(thread: CommentThread, { id, parentId }: ThreadComment): CommentThread {
  if (!parentId) return { ...thread, comments: withoutRow(thread.comments, id) };
  const replies = thread.childComments[parentId];
  return replies ? withReplies(thread, parentId, removeById(replies, id)) : thread;
}

/** Whether the comment has replies that haven't been loaded. */
export const hasUnread = ({ id, child }: ThreadComment, held: CommentThread['childComments']) =>
  child > 0 && !held[id];

/** Converts comments for the search for a lost message: only the user's own have a text. */
export const saidBy =
  (writer: string | undefined) =>
  ({ id, maNS, noiDung }: ThreadComment): Said => ({ id, text: maNS === writer ? noiDung : undefined });

interface Writer {
  maNS?: string;
  hoDem?: string;
  ten?: string;
  avatarUrl?: string;
}

/** Creates the user's comment. A reply to a reply belongs to the comment above both. */
export function newComment(
  noiDung: string,
  writer: Writer,
  answered: ThreadComment | undefined,
  /** The user's comments need nobody's approval. */
  accepted: boolean,
): WrittenComment {
  const parentId = answered ? answered.parentId || answered.id : 0;
  return {
    parentId,
    noiDung: noiDung.trim(),
    maNS: writer.maNS ?? '',
    hoTen: phrase`${writer.hoDem} ${writer.ten}`,
    avatarUrl: writer.avatarUrl,
    createTime: Date.now(),
    duyet: accepted || parentId > 0,
    child: 0,
  };
}
