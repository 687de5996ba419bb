/*
 * Checks how follow cells are laid out as a table, which cells can be pressed, and the colour for
 * missed visits.
 */
import { AppColors } from '@/theme';

import { followTable, groundOf } from './follow';
import type { FollowCell } from './types';

const cell = (id_Diem: number, ngay: string, thucHien = 1, keHoach = 1): FollowCell => ({
  id_Diem,
  ngay,
  thucHien,
  keHoach,
  tenDiem: 'Cổng',
});

test('cells stand under their own day, days in their order, points of one name in rows of their own', () => {
  const opened: FollowCell[] = [];
  // Point 2 has visits on both days, point 1 only on the second, and the days come in unsorted.
  const cells = [cell(1, '2026-03-02', 1, 3), cell(2, '2026-03-01'), cell(2, '2026-03-02')];
  const { rows, columns } = followTable(cells, one => opened.push(one));
  expect(columns.map(({ title }) => title)).toEqual(['Ngày', '01', '02']);
  expect(rows?.map(row => columns.map(({ text }) => text(row, 0)))).toEqual([
    ['Cổng', '', '1/3'],
    ['Cổng', '1/1', '1/1'],
  ]);
  // Point 1 has no cell on day 01, so there is nothing to press.
  expect(columns[1].press?.(rows![0])).toBeUndefined();
  columns[2].press?.(rows![0])?.();
  expect(opened).toEqual([cells[0]]);
});

test.each([
  [1, 3, AppColors.danger],
  [1, 2, AppColors.yellow2],
  [1, 1, undefined],
  [2, 1, undefined],
])('%i of %i visits', (thucHien, keHoach, ground) => expect(groundOf({ thucHien, keHoach })).toBe(ground));
