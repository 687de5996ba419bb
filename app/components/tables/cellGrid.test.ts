import { cellGrid } from './cellGrid';

test('puts each cell under its own day, even if other cells are missing or duplicated', () => {
  const cell = (unit: number | string, day: string | null, hours = 9) => ({ unit, day, hours });
  const [first, late, again, unknown] = [cell(2, '05'), cell(1, '04'), cell('2', '05', 1), cell(1, null)];
  const grid = cellGrid(
    [first, late, again, unknown],
    ({ unit }) => unit,
    ({ day }) => day,
  );
  expect(grid.rows).toEqual([first, late]);
  expect(grid.columns).toEqual([first, late, unknown]);
  expect(grid.cellsAt(2, '05')).toEqual([first, again]);
  expect(grid.cellsAt(2, '04')).toEqual([]);
  expect(grid.cellsAt(3, '05')).toEqual([]);
  expect(grid.cellsOf(1)).toEqual([late, unknown]);
  expect(cellGrid(null, String, String).rows).toEqual([]);
});
