/*
 * Checks that the list of pending comments stays right while comments are decided and pages arrive
 * in any order. Most tests call the pure list functions with small made-up rows; the last one runs
 * the store and the sagas with a replaced request.
 */
import { AppStore, startStore, startWatchers } from '@/store/AppStore';
import { appendPage } from '@/store/pagedList';

import { getComments } from './actions';
import { groupCommentsByNews, withoutComment, withPage } from './pendingComments';
import * as requests from './requests';
import { AdminCommentSlice } from './slice';
import type { PendingComment, PendingComments } from './types';

/**
 * Carries just the fields that grouping and removal read; the cast hides that the others are
 * absent.
 */
const comment = (id: number, tinTucTieuDe = '') => ({ id, tinTucTieuDe }) as PendingComment;
const ids = (comments: PendingComment[]) => comments.map(({ id }) => id);

/**
 * Does what the saga does with an answer: asked is the list when the request left, now the list
 * when the answer came.
 */
const loaded = (asked: PendingComments, now: PendingComments, rows: PendingComment[], loadMore: boolean) =>
  withPage(asked, now, appendPage(asked, rows, loadMore));

const PAGE = 4;
const { data: none } = AdminCommentSlice.initial;
/**
 * With 18 comments and pages of 4, the fifth page is the last and holds two.
 */
const waiting = Array.from({ length: 18 }, (_, index) => comment(index + 1));
const pageOf = (rows: PendingComment[], page: number) => rows.slice((page - 1) * PAGE, page * PAGE);

// Decided comments leave the back end's list too, so later ones move forward. With 2 gone, comment
// 9 moves from place 9 to place 8, from page 3 to page 2. Going on with page 3 would miss it, so
// removal must also set the page back.
test.each([
  ['nothing', []],
  ['one', [2]],
  ['more than a page', [1, 2, 3, 5, 8]],
  ['all at hand', [8, 7, 6, 5, 4, 3, 2, 1]],
])('no comment is skipped after %s of two pages was decided', (_name, decided) => {
  let held = loaded(none, none, pageOf(waiting, 1), false);
  held = loaded(held, held, pageOf(waiting, 2), true);
  held = decided.reduce(withoutComment, held);

  const left = waiting.filter(({ id }) => !decided.includes(id));
  // The limit of 10 ends the loop if next never turns false, so the test fails instead of hanging.
  for (let asked = 0; held.next && asked < 10; asked++)
    held = loaded(held, held, pageOf(left, held.page + 1), true);
  expect(held.next).toBe(false);
  expect(ids(held.results)).toEqual(ids(left));
});

// Comment 3 is decided after the request left, so the answer still contains it. It must be missing
// from both the flat results and the sections.
test('a comment decided while a page loads does not come back with it', () => {
  const asked = loaded(none, none, pageOf(waiting, 1), false);
  const now = withoutComment(asked, 3);
  const reloaded = loaded(asked, now, pageOf(waiting, 1), false);
  expect(ids(reloaded.results)).toEqual([1, 2, 4]);
  expect(ids(reloaded.prepareData.flatMap(({ data }) => data))).toEqual([1, 2, 4]);
  expect(ids(loaded(asked, now, pageOf(waiting, 2), true).results)).toEqual([1, 2, 4, 5, 6, 7, 8]);
  // The only pending comment was accepted or deleted meanwhile.
  expect(loaded(asked, withoutComment(asked, 1), [], false)).toMatchObject({ results: [], next: false });
});

test('news items keep their order while their comments are decided', () => {
  const rows = [comment(1, 'A'), comment(2, 'B'), comment(3, 'A'), comment(4, 'B')];
  // Decides 1, then 1 and 3, then all three, noting the titles each time. After the first step, 2
  // (B) comes before 3 (A) in the rows, so regrouping would put B on top.
  const titles = [1, 3, 2].map((_, index, decided) =>
    decided
      .slice(0, index + 1)
      .reduce(withoutComment, loaded(none, none, rows, false))
      .prepareData.map(({ title }) => title),
  );
  expect(titles).toEqual([['A', 'B'], ['B'], ['B']]);
});

test('keeps the order of the news items on the screen when another page is loaded', () => {
  const [first, ...rest] = [comment(1, 'A'), comment(2, 'B'), comment(3, 'A'), comment(4, 'C')];
  // Leaves A with 3 and B with 2 on the screen, although 2 comes first in the rows. C is new and
  // goes to the end.
  const held = withoutComment(loaded(none, none, [first, ...rest.slice(0, 2)], false), 1);
  const { prepareData } = loaded(held, held, rest, true);
  expect(prepareData.map(({ title, data }) => [title, ids(data)])).toEqual([
    ['A', [3]],
    ['B', [2]],
    ['C', [4]],
  ]);
});

test('comments are grouped by news item, whatever the case of its title', () => {
  const sections = groupCommentsByNews([comment(1, 'Giải bóng đá'), comment(2), comment(3, 'GIẢI BÓNG ĐÁ')]);
  expect(sections.map(({ title, data }) => [title, ids(data)])).toEqual([
    ['GIẢI BÓNG ĐÁ', [1, 3]],
    ['', [2]],
  ]);
});

test('the later pages stay when the user returns to the list', async () => {
  // Answers with slices of the same 18 comments, so the store and sagas run without a network.
  jest
    .spyOn(requests, 'getPendingComments')
    .mockImplementation(async page => ({ data: { results: pageOf(waiting, page) } }) as any);
  startStore([AdminCommentSlice]);
  startWatchers();
  const rows = () => AppStore.getState().AdminCommentReducer.data.results;
  // The first page, the second, then the first again with keepsRest, as on a return to the list.
  for (const action of [getComments(), getComments(true), { ...getComments(), keepsRest: true }]) {
    const before = rows();
    AppStore.dispatch(action);
    // Each answer stores a new results array, so a changed reference shows that it has arrived,
    // even if the ids are the same.
    while (rows() === before) await new Promise(resolve => setTimeout(resolve, 5));
  }
  expect(ids(rows())).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});
