/*
 * Checks the percentage text of mended errors and how totals are cut into slices for a chart.
 */
import { fixFigure, fixRate } from './summary';

/**
 * Keeps the three counts consistent: what isn't mended is the rest of the total.
 */
const rowOf = (daXuLy: number, total: number) => ({ daXuLy, chuaXuLy: total - daXuLy, total });

test.each([
  [3, 8, '37.5%'],
  [0, 8, '0.0%'],
  [0, 0, '0.0%'],
  [8, 8, '100.0%'],
])('%i of %i errors mended are %s', (daXuLy, total, rate) =>
  expect(fixRate(rowOf(daXuLy, total))).toBe(rate),
);

test('a summary shows its first five rows and the rest as one', () => {
  const shares = (...totals: number[]) =>
    fixFigure(
      totals.map(total => rowOf(0, total)),
      ({ total }) => `${total} lỗi`,
    ).slices.map(({ name, value, label }) => `${name}: ${value}, ${label}`);
  // The totals add up to 100, so each share equals its value; 8 and 5 merge into 13.
  expect(shares(30, 20, 15, 12, 10, 8, 5)).toEqual([
    '30 lỗi: 30, 30.0%',
    '20 lỗi: 20, 20.0%',
    '15 lỗi: 15, 15.0%',
    '12 lỗi: 12, 12.0%',
    '10 lỗi: 10, 10.0%',
    'Còn lại: 13, 13.0%',
  ]);
  // Five rows leave no rest, so no sixth slice is added.
  expect(shares(5, 4, 3, 2, 1)).toHaveLength(5);
  expect(shares(4)).toEqual(['4 lỗi: 4, 100.0%']);
  // Without a total, there are no percentages.
  expect(shares(0, 0)).toEqual([]);
});
