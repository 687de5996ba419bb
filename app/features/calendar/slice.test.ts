/*
 * Checks that weeks start on Monday, also across the new year: Sunday 20/12/2026 still belongs to
 * the week of 14/12/2026.
 */
import dayjs from '@/utils/dates';

import { firstFilter } from './slice';

test.each([
  ['2026-12-16', '14/12/2026', '27/12/2026', '03/01/2027'],
  ['2026-12-20', '14/12/2026', '27/12/2026', '03/01/2027'],
  ['2026-12-21', '21/12/2026', '03/01/2027', '10/01/2027'],
])('on %s the calendar starts with the week of %s', (today, monday, to, toDate) =>
  expect(firstFilter(dayjs(today))).toMatchObject({ from: monday, to, fromDate: monday, toDate }),
);
