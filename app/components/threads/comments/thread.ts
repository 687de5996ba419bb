import { putFirst, removeById, withoutRow } from '@/store/pagedList';
import { phrase } from '@/utils/phrase';

import type { Said } from '../lost';
import type { CommentThread, ThreadComment, WrittenComment } from './types';

const withResults = (
  { comments }: CommentThread,
  change: (results: ThreadComment[]) => ThreadComment[],
): CommentThread['comments'] => ({ ...comments, results: change(comments.results) });

/** Tells a comment how many replies it has got or lost. */
const countReplies = (thread: CommentThread, parent: number, by: number) =>
  withResults(thread, comments =>
    comments.map(comment =>
      comment.id === parent ? { ...comment, child: Math.max(0, comment.child + by) } : comment,
    ),
  );

/** Changes the replies to a comment where they are held; else they are still to be read. */
const withReplies = (
  { childComments }: CommentThread,
  parent: number,
  change: (replies: ThreadComment[]) => ThreadComment[],
) => {
  const replies = childComments[parent];
  return replies ? { ...childComments, [parent]: change(replies) } : childComments;
};

/** A new comment stands on top, a new reply below the others. */
export const withComment = (thread: CommentThread, comment: ThreadComment): CommentThread =>
  comment.parentId
    ? {
        comments: countReplies(thread, comment.parentId, 1),
        childComments: withReplies(thread, comment.parentId, replies => [
          ...removeById(replies, comment.id),
          comment,
        ]),
      }
    : { ...thread, comments: withResults(thread, comments => putFirst(comments, comment)) };

export const withoutComment = (thread: CommentThread, { id, parentId }: ThreadComment): CommentThread =>
  parentId
    ? {
        comments: countReplies(thread, parentId, -1),
        childComments: withReplies(thread, parentId, replies => removeById(replies, id)),
      }
    : { ...thread, comments: withoutRow(thread.comments, id) };

/** Whether there are replies to it that aren't held yet. */
export const hasUnread = ({ id, child }: ThreadComment, held: CommentThread['childComments']) =>
  child > 0 && !held[id];

/** A comment as the user's own words are looked for. */
export const saidBy =
  (writer: string | undefined) =>
  ({ id, maNS, noiDung }: ThreadComment): Said => ({ id, text: maNS === writer ? noiDung : undefined });

interface Writer {
  maNS?: string;
  hoDem?: string;
  ten?: string;
  avatarUrl?: string;
}

/** What the user sends; an answer to a reply belongs to the comment above both. */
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
