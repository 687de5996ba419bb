import {
  appendPage,
  emptyPage,
  type PagedRows,
  putFirst,
  removeById,
  replaceById,
  withChangedRows,
  withFirstPage,
  withoutRow,
} from './pagedList';

interface Row {
  id?: number;
  text?: string;
}
const rows = (...ids: number[]): Row[] => ids.map(id => ({ id }));
const held = (results: Row[], page = 1, next = true): PagedRows<Row> => ({ results, page, next });

test.each<[string, PagedRows<Row>, Row[], boolean, PagedRows<Row>]>([
  ['first page', emptyPage(), rows(1, 2), false, held(rows(1, 2))],
  ['next page', held(rows(1, 2)), rows(3, 4), true, held(rows(1, 2, 3, 4), 2)],
  ['rows that have shifted', held(rows(1, 2)), rows(2, 3), true, held(rows(1, 2, 3), 2)],
  ['rows without ids', held([{}]), [{}], true, held([{}, {}], 2)],
  ['end', held(rows(1, 2), 2), [], true, held(rows(1, 2), 2, false)],
  ['refresh after the end', held(rows(1, 2, 3), 2, false), rows(9, 1), false, held(rows(9, 1))],
  ['refresh that finds nothing', held(rows(1), 3), [], false, held([], 1, false)],
])('%s', (_name, before, page, loadMore, after) =>
  expect(appendPage(before, page, loadMore)).toMatchObject(after),
);

test('returns a new list after a reload, even if its rows are the same', () => {
  const same = rows(1);
  expect(appendPage(held(same), same, false).results).not.toBe(same);
});

test('changes the row with the given id, and none if the id is unknown', () => {
  const list: Row[] = [...rows(1, 2), {}];
  const changed = { id: 2, text: 'đã duyệt' };
  expect(replaceById(list, changed)).toEqual([{ id: 1 }, changed, {}]);
  expect(replaceById(list, {})).toEqual(list);
  expect(putFirst(list, changed)).toEqual([changed, { id: 1 }, {}]);
  expect(putFirst(list, {})).toEqual([{}, ...list]);
  expect(removeById(list, 1)).toEqual([{ id: 2 }, {}]);
  expect(removeById(list, undefined)).toEqual(list);
  expect(removeById([{ ma: 'a' }, { ma: 'b' }], 'a', row => row.ma)).toEqual([{ ma: 'b' }]);
});

test('keeps a change that the user makes while the list is being refreshed', () => {
  const [one, two, three] = rows(1, 2, 3);
  const changed = { ...two, text: 'new' };
  const now = held([{ id: 5 }, changed, three]);
  const page = held(rows(4, 1, 2, 3));
  expect(withChangedRows(page, held([one, two, three]), now).results).toEqual([
    ...[{ id: 5 }, { id: 4 }, changed],
    { id: 3 },
  ]);
});

test('a row that was removed while the next page was on its way does not come back with it', () => {
  const asked = held(rows(1, 2, 3));
  const now = held(rows(1, 2));
  // Row 3 is now on the next page, as others were added before it.
  expect(withChangedRows(appendPage(now, rows(3, 4), true), asked, now)).toEqual(held(rows(1, 2, 4), 2));
});

test('rows that move up when others are deleted come with the next page, once for several', () => {
  const all = Array.from({ length: 12 }, (_, index) => index + 1);
  const first = appendPage(emptyPage<Row>(), rows(...all.slice(0, 4)), false);
  const both = appendPage(first, rows(...all.slice(4, 8)), true);
  const left = [1, 2, 5].reduce((list, id) => withoutRow(list, id), both);
  expect(left).toMatchObject(held(rows(3, 4, 6, 7, 8), 1));
  const next = appendPage(left, rows(8, 9, 10, 11), true);
  expect(next).toMatchObject(held(rows(3, 4, 6, 7, 8, 9, 10, 11), 2));
  expect(withoutRow(next, 99)).toBe(next);
});

test.each<[string, number[], PagedRows<Row>]>([
  ['the same', [1, 2, 3], held(rows(1, 2, 3, 4, 5, 6, 7, 8, 9), 3)],
  ['a new row', [0, 1, 2], held(rows(0, 1, 2, 3, 4, 5, 6, 7, 8, 9), 3)],
  ['one row less', [1, 3, 4], held(rows(1, 3, 4, 5, 6, 7, 8, 9), 2)],
  ['no last row any more', [1, 2, 4], held(rows(1, 2, 4), 1)],
  ['a row from further down', [8, 1, 2], held(rows(8, 1, 2, 3, 4, 5, 6, 7, 9), 3)],
  ['more new rows than it holds', [10, 11, 12], held(rows(10, 11, 12), 1)],
  ['all that is left', [1, 2], held(rows(1, 2), 1)],
])('a first page that brings %s keeps what is still behind it', (_name, page, after) => {
  const before = { ...held(rows(1, 2, 3, 4, 5, 6, 7, 8, 9), 3), pageSize: 3 };
  expect(withFirstPage(before, rows(...page))).toMatchObject(after);
});
