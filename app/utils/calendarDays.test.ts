import { type DayRange, monthWeeks, rangeAfterTap } from './calendarDays';

test.each([
  // month, weeks, blanks before the 1st and after the last day
  ['2027-02', 4, 0, 0],
  ['2026-03', 6, 6, 5],
  ['2024-02', 5, 3, 3],
  ['2026-12', 5, 1, 3],
])('%s has %i weeks from Monday on', (month, weeks, before, after) => {
  const grid = monthWeeks(month);
  const cells = grid.flat();
  const days = cells.filter(Boolean);
  expect([grid.length, cells.indexOf(days[0]), cells.length - 1 - cells.lastIndexOf(days.at(-1)!)]).toEqual([
    weeks,
    before,
    after,
  ]);
  expect(days[0]).toBe(`${month}-01`);
  expect(days).toHaveLength(cells.length - before - after);
  expect(new Set(grid.map(week => week.length))).toEqual(new Set([7]));
});

test.each<[string, DayRange, string, DayRange]>([
  ['the first tap starts', [], '2026-05-04', ['2026-05-04']],
  ['the second ends', ['2026-05-04'], '2026-06-01', ['2026-05-04', '2026-06-01']],
  ['the same day twice is a range', ['2026-05-04'], '2026-05-04', ['2026-05-04', '2026-05-04']],
  ['an earlier day starts anew', ['2026-05-04'], '2026-04-30', ['2026-04-30']],
  ['a whole range starts anew', ['2026-05-04', '2026-05-08'], '2026-05-06', ['2026-05-06']],
])('%s', (_, range, day, next) => expect(rangeAfterTap(range, day)).toEqual(next));
