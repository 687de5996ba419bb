import { sizeWithin } from './redraw.web';

test.each([
  [4000, 3000, 1500, 1500, [1500, 1125]],
  [3000, 4000, 1500, 1500, [1125, 1500]],
  [1500, 900, 1500, 1500, [1500, 900]],
  // Within a box the side that stands out most counts.
  [4000, 3000, 1336, 768, [1024, 768]],
  [4000, 1000, 1336, 768, [1336, 334]],
  [4000, 3000, Infinity, Infinity, [4000, 3000]],
])('a photo of %i by %i becomes no larger than %d by %d', (width, height, most, highest, size) => {
  const drawn = sizeWithin({ width: most, height: highest }, { width, height });
  expect([drawn.width, drawn.height]).toEqual(size);
});
