import { photoOf } from '.';
import { redraw } from './redraw';

jest.mock('./redraw', () => ({ redraw: jest.fn(async () => ({ uri: 'drawn', size: 1 })) }));

test.each([
  [4000, 3000, {}, { width: 1500 }],
  [3000, 4000, {}, { height: 1500 }],
  [1500, 900, {}, undefined],
  // Within a box the side that stands out most counts.
  [4000, 3000, { side: 1336, height: 768 }, { height: 768 }],
  [4000, 1000, { side: 1336, height: 768 }, { width: 1336 }],
  [1336, 768, { side: 1336, height: 768 }, undefined],
])('a photo of %i by %i within %o is drawn anew with %o', async (width, height, bounds, size) => {
  await photoOf({ uri: 'taken', width, height }, bounds);
  expect(redraw).toHaveBeenLastCalledWith('taken', expect.objectContaining({ size }));
});
