import dayjs from '@/utils/dates';

import { monthsFrom } from './monthsFrom';

test.each([
  ['2026-05-15', '2026-04-15', '2027-05-15'],
  ['2026-01-15', '2025-12-15', '2027-01-15'],
  ['2026-05-31', '2026-05-01', '2027-05-31'],
  ['2028-02-29', '2028-01-29', '2029-03-01'],
])('opened on %s the list begins at %s and ends at %s', (today, from, to) => {
  const period = [-1, 12].map(months => monthsFrom(dayjs(today), months).format('YYYY-MM-DD'));
  expect(period).toEqual([from, to]);
});
