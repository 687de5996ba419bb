/*
 * Checks the rules for years and totals at fixed moments, so that the outcome doesn't depend on
 * the day of the run.
 */
import dayjs from '@/utils/dates';

import { currentSalaryYear, rewardYear, SalaryYearChoices, totalOf } from './years';

// Vietnam is seven hours ahead of UTC, so 17:00Z on 31 January is already 1 February there, when
// the chosen year catches up with the newest.
test.each([
  ['2026-12-31T16:59:59Z', 2026, 2026],
  // The new year begins in Vietnam.
  ['2026-12-31T17:00:00Z', 2027, 2026],
  ['2027-01-31T16:59:59Z', 2027, 2026],
  ['2027-01-31T17:00:00Z', 2027, 2027],
])('at %s the choices begin with %i and %i is chosen', (moment, newest, chosen) => {
  const today = dayjs(moment);
  expect(SalaryYearChoices(today).map(({ id }) => id)).toEqual([newest, newest - 1, newest - 2, newest - 3]);
  expect(SalaryYearChoices(today)[0].name).toBe(`Năm ${newest}`);
  expect(currentSalaryYear(today)).toBe(chosen);
});

// The cap is 2026 - 1 = 2025; earlier years pass unchanged.
test.each([
  [2026, 2025],
  [2025, 2025],
  [2023, 2023],
])('in 2026, with %i chosen, the reward shown is of %i', (chosen, shown) =>
  expect(rewardYear(chosen, dayjs('2026-07-01'))).toBe(shown),
);

test('a month without an amount adds nothing to the total', () => {
  const month = { thang: 1, nam: 2026, luongCB: 1, soTienConNhan: 0 };
  const months = [9_000_000, 8_500_000, undefined].map(tongThuNhap => ({ ...month, tongThuNhap }));
  expect(totalOf(months, 'tongThuNhap')).toBe(17_500_000);
});
