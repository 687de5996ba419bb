import type { Said } from '@/components/threads/lost';
import { removeById } from '@/store/pagedList';

import type { HrmComment } from '../types';
import type { ChangedComment } from './actions';

/** Number of comments, including the replies to them. */
export const countComments = (comments: readonly HrmComment[]): number =>
  comments.reduce((sum, { childComment }) => sum + 1 + childComment.length, 0);

/** A picture stays unless there is another one. */
export const withChangedText = (comments: readonly HrmComment[], change: ChangedComment): HrmComment[] =>
  comments.map(comment => ({
    ...comment,
    ...(comment.id === change.idComment && {
      content: change.noiDung,
      image: change.file ?? comment.image,
    }),
    childComment: withChangedText(comment.childComment, change),
  }));

/** A comment takes its replies with it. */
export const withoutComment = (comments: readonly HrmComment[], id: number): HrmComment[] =>
  removeById(comments, id).map(root => ({
    ...root,
    childComment: removeById(root.childComment, id),
  }));

/** Comments and replies as one list; only those by `writer` have their text. */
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
