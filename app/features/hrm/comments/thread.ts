import type { Said } from '@/components/threads/lost';
import { putFirst, removeById } from '@/store/pagedList';

import type { HrmComment } from '../types';

/** Comments with the replies to them. */
export const countComments = (comments: readonly HrmComment[]): number =>
  comments.reduce((sum, { childComment }) => sum + 1 + childComment.length, 0);

/** A new comment stands on top, a new reply below the others. */
export function withComment(comments: readonly HrmComment[], comment: HrmComment): HrmComment[] {
  if (!comment.idParent) return putFirst(comments, comment);
  return comments.map(root =>
    root.id === comment.idParent
      ? { ...root, childComment: [...removeById(root.childComment, comment.id), comment] }
      : root,
  );
}

/** Keeps the replies, which the back end may leave out of a changed comment. */
export const withChangedComment = (comments: readonly HrmComment[], changed: HrmComment): HrmComment[] =>
  comments.map(comment =>
    comment.id === changed.id
      ? { ...comment, ...changed, childComment: comment.childComment }
      : { ...comment, childComment: withChangedReply(comment, changed) },
  );

const withChangedReply = ({ childComment }: HrmComment, changed: HrmComment) =>
  childComment.map(reply => (reply.id === changed.id ? { ...reply, ...changed } : reply));

/** A comment takes its replies with it. */
export const withoutComment = (comments: readonly HrmComment[], id: number): HrmComment[] =>
  removeById(comments, id).map(root => ({
    ...root,
    childComment: removeById(root.childComment, id),
  }));

/** Comments with the replies to them, as the writer's own words are looked for. */
export const saidIn = (comments: readonly HrmComment[], writer: string | undefined) =>
  comments
    .flatMap(comment => [comment, ...comment.childComment])
    .map(({ id, created_user, content }): Said => ({
      id,
      text: created_user.maNS === writer ? content : undefined,
    }));

/** To which comment an answer belongs, and whom it names: replies to replies stay below the same comment. */
export const answerTo = (comment?: HrmComment) => ({
  idParent: comment ? comment.idParent || comment.id : 0,
  tagUser: comment?.idParent ? comment.created_user : undefined,
});
