/*
 * Checks the pure thread helpers on small hand-made threads, without a store or requests. Comments
 * are built from the `comment` sample, and `ids` boils a thread down to nested ids so that an
 * expectation shows its structure at a glance.
 */
import { coerceTo } from '@/services/response/responseAs';

import { comment as sample, type HrmComment } from '../types';
import { answerTo, countComments, withChangedText, withoutComment } from './thread';

const comment = (id: number, idParent = 0, childComment: HrmComment[] = []) =>
  coerceTo(sample, {
    id,
    idParent,
    childComment,
    content: `Bình luận ${id}`,
    created_user: { maNS: `QEL${id}`, hoTen: 'Lê Văn Bình' },
  });
/**
 * Two comments at the top, the second with one reply: `ids` gives [[3], [1, 2]], and the count is
 * 3.
 */
const thread = [comment(3), comment(1, 0, [comment(2, 1)])];
const ids = (comments: readonly HrmComment[]): unknown[] =>
  comments.map(({ id, childComment }) => [id, ...childComment.map(reply => reply.id)]);

test('removes a comment’s replies with it', () => {
  expect(ids(withoutComment(thread, 2))).toEqual([[3], [1]]);
  // Without comment 1 and its reply 2 just comment 3 is left: 3 - 1 = 2.
  expect(countComments(thread) - countComments(withoutComment(thread, 1))).toBe(2);
});

test('a changed comment or reply keeps its picture until it gets another one', () => {
  const pictured = [comment(1, 0, [{ ...comment(2, 1), image: { uri: 'a.png' } }])];
  const changed = withChangedText(pictured, { idComment: 2, noiDung: 'Mới' });
  expect(changed).toMatchObject([
    { content: 'Bình luận 1', childComment: [{ content: 'Mới', image: { uri: 'a.png' } }] },
  ]);
  const file = { id: 'b', uri: 'b.png', name: 'b.png', type: 'image/png' };
  // Works on the result of the first change, so reply 2 has its new text already while comment 1
  // is still as built.
  const [{ content, image }] = withChangedText(changed, { idComment: 1, noiDung: 'Mới', file });
  expect([content, image?.uri]).toEqual(['Mới', 'b.png']);
});

test('an answer to a reply belongs to the same comment and names who is answered', () => {
  expect(answerTo()).toEqual({ idParent: 0, tagUser: undefined });
  expect(answerTo(comment(1))).toEqual({ idParent: 1, tagUser: undefined });
  // Comment 2 is itself a reply to 1, so the answer goes below 1 and tags the writer of 2.
  expect(answerTo(comment(2, 1))).toMatchObject({ idParent: 1, tagUser: { maNS: 'QEL2' } });
});
