/*
 * Checks the functions that build a comment and change a thread, without a store or back end.
 */
import { emptyPage } from '@/store/pagedList';

import { newComment, withNewestPage, withoutComment, withReplies } from './thread';
import type { CommentThread, ThreadComment } from './types';

/**
 * Has just the fields that place a comment in a thread; the cast hides that the others are
 * missing.
 */
const comment = (id: number, parentId = 0, child = 0) => ({ id, parentId, child }) as ThreadComment;

// Comment 9 is a reply to 7, so an answer to it gets parent 7, not 9. Answers are approved even
// where `accepted` is false.
test('an answer belongs to the comment above it, also one to a reply', () => {
  const written = (answered?: ThreadComment, accepted = false) => {
    const { parentId, duyet } = newComment(' Hay quá ', { maNS: 'A1' }, answered, accepted);
    return [parentId, duyet];
  };
  expect(written()).toEqual([0, false]);
  expect(written(undefined, true)).toEqual([0, true]);
  expect(written(comment(7))).toEqual([7, true]);
  expect(written(comment(9, 7))).toEqual([7, true]);
  expect(newComment(' Hay quá ', { hoDem: 'Võ Thị', ten: 'Mai' }, undefined, false)).toMatchObject({
    noiDung: 'Hay quá',
    hoTen: 'Võ Thị Mai',
  });
});

// Comment 2 goes from 1 reply to 2 or 0 along with its list, while the 4 of comment 1, whose
// replies aren't loaded, stay untouched.
test('a comment counts its replies, and what was deleted is gone at once', () => {
  const thread: CommentThread = {
    comments: { ...emptyPage(), results: [comment(2, 0, 1), comment(1, 0, 4)] },
    childComments: { 2: [comment(5, 2)] },
  };
  const look = ({ comments, childComments }: CommentThread) => [
    comments.results.map(({ id, child }) => `${id}:${child}`).join(' '),
    Object.entries(childComments).map(([parent, held]) => `${parent}: ${held!.map(({ id }) => id)}`),
  ];
  expect(look(withReplies(thread, 2, [comment(5, 2), comment(9, 2)]))).toEqual(['2:2 1:4', ['2: 5,9']]);
  expect(look(withoutComment(thread, comment(5, 2)))).toEqual(['2:0 1:4', ['2: ']]);
  expect(look(withoutComment(thread, comment(1)))).toEqual(['2:1', ['2: 5']]);
});

// With 2 and 1 held, the page 3, 2 meets the list at 2, so what follows, 1, is kept. The page 9, 8
// meets nothing, so the list starts again at page 1.
test('the newest comments come on top of the others, or alone where some between are missing', () => {
  const comments = { ...emptyPage<ThreadComment>(), results: [comment(2), comment(1)], page: 2 };
  const look = (...newest: number[]) => {
    const { results, page } = withNewestPage(
      { comments, childComments: {} },
      newest.map(id => comment(id)),
    ).comments;
    return [results.map(({ id }) => id), page];
  };
  expect(look(3, 2)).toEqual([[3, 2, 1], 2]);
  // Somebody else has deleted the second.
  expect(look(3, 1)).toEqual([[3, 1], 2]);
  expect(look(9, 8)).toEqual([[9, 8], 1]);
});
