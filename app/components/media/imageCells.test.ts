/*
 * Checks the layout in a frame 300 wide and 600 high, including none and seven pictures, where
 * only five get a cell.
 */
import { imageCells } from './imageCells';

test.each([
  [0, []],
  [1, ['0,0 300x600']],
  [2, ['0,0 300x300', '0,300 300x300']],
  [4, ['0,0 300x400', '0,400 100x200', '100,400 100x200', '200,400 100x200']],
  [7, ['0,0 200x300', '0,300 200x300', '200,0 100x200', '200,200 100x200', '200,400 100x200']],
])('%d pictures fill their frame', (count, expected) => {
  // Thirds can leave floating-point remainders, so cells are rounded before comparison.
  const cells = imageCells(count, 300, 600).map(({ left, top, width, height }) =>
    [left, top, width, height].map(Math.round),
  );
  expect(cells.map(([left, top, width, height]) => `${left},${top} ${width}x${height}`)).toEqual(expected);
});
