import { weeksOf, weeksUntil } from './weeks';

const names = (weeks: ReturnType<typeof weeksUntil>) =>
  weeks.map(({ week, year, startWeek }) => `${week}/${year} ${startWeek.format('DD/MM')}`);

test.each([
  // A Tuesday that counts for the next year.
  ['2025-12-30', '1/2026 29/12', '52/2025 22/12', 10],
  // A Friday that still counts for the old year, which has 53 weeks.
  ['2027-01-01', '53/2026 28/12', '52/2026 21/12', 53],
  ['2027-01-06', '1/2027 04/01', '53/2026 28/12', 10],
  ['2026-05-10', '19/2026 04/05', '18/2026 27/04', 19],
])('on %s the list begins with %s, then %s', (today, first, second, count) => {
  const weeks = weeksUntil(today);
  expect(names(weeks).slice(0, 2)).toEqual([first, second]);
  expect(weeks).toHaveLength(count);
  // No week is left out and none comes twice.
  expect(
    weeks
      .at(-1)!
      .startWeek.add(7 * (count - 1), 'day')
      .isSame(weeks[0].startWeek),
  ).toBe(true);
});

test.each([
  [2026, '2027-01-06', '53/2026 28/12', 53],
  [2025, '2027-01-06', '52/2025 22/12', 52],
  [2027, '2027-01-20', '3/2027 18/01', 3],
])('the weeks of %s, on %s, begin with %s', (year, today, first, count) => {
  const weeks = names(weeksOf(year, today));
  expect([weeks[0], weeks.length]).toEqual([first, count]);
  expect(weeks.at(-1)).toMatch(`1/${year} `);
});
