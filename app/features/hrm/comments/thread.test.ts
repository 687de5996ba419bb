import { likeSample } from '@/store/told';

import { comment as sample, type HrmComment } from '../types';
import { answerTo, countComments, withChangedComment, withComment, withoutComment } from './thread';

const comment = (id: number, idParent = 0, childComment: HrmComment[] = []) =>
  likeSample(sample, {
    id,
    idParent,
    childComment,
    content: `Bình luận ${id}`,
    created_user: { maNS: `QEL${id}`, hoTen: 'Lê Văn Bình' },
  });
const thread = [comment(3), comment(1, 0, [comment(2, 1)])];
const ids = (comments: readonly HrmComment[]): unknown[] =>
  comments.map(({ id, childComment }) => [id, ...childComment.map(reply => reply.id)]);

test('a new comment stands on top, a reply below the others, and what goes takes its replies along', () => {
  expect(ids(withComment(thread, comment(4)))).toEqual([[4], [3], [1, 2]]);
  expect(ids(withComment(thread, comment(4, 1)))).toEqual([[3], [1, 2, 4]]);
  expect(ids(withoutComment(thread, 2))).toEqual([[3], [1]]);
  expect(countComments(thread) - countComments(withoutComment(thread, 1))).toBe(2);
});

test('a changed comment keeps its replies, which the reply of the back end leaves out', () => {
  const changed = withChangedComment(thread, { ...comment(1), content: 'Mới', childComment: [] });
  expect(changed[1]).toMatchObject({ content: 'Mới', childComment: [{ id: 2 }] });
  expect(withChangedComment(thread, { ...comment(2, 1), content: 'Mới' })[1].childComment).toMatchObject([
    { content: 'Mới' },
  ]);
});

test('an answer to a reply belongs to the same comment and names who is answered', () => {
  expect(answerTo()).toEqual({ idParent: 0, tagUser: undefined });
  expect(answerTo(comment(1))).toEqual({ idParent: 1, tagUser: undefined });
  expect(answerTo(comment(2, 1))).toMatchObject({ idParent: 1, tagUser: { maNS: 'QEL2' } });
});
