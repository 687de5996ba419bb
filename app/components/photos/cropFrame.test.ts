/*
 * Checks crop frame geometry: a touch picks the sides, a drag moves them within the photo, and the
 * result is scaled to photo pixels.
 */
import { dragged, firstFrame, gripAt, regionOf } from './cropFrame';

const photo = { width: 300, height: 400 };
const frame = { left: 50, top: 100, right: 250, bottom: 300 };

// Sides are caught within 28: x = 45 holds the left one, which stops at 250 - 40 = 210, while x =
// 10 lies beyond 50 - 28 = 22.
test.each([
  ['a corner', 60, 110, [-500, -500], { ...frame, left: 0, top: 0 }],
  ['a corner from outside', 265, 310, [20, -20], { ...frame, right: 270, bottom: 280 }],
  ['a side, not past the other', 45, 200, [500, 500], { ...frame, left: 210 }],
  ['the middle: all of it', 150, 200, [500, -30], { left: 100, top: 70, right: 300, bottom: 270 }],
  ['beside it: nothing', 10, 200, [50, 50], frame],
])('a finger drags %s', (_, x, y, [dx, dy], expected) => {
  expect(dragged(frame, gripAt(frame, x, y), dx, dy, photo)).toEqual(expected);
});

test('keeps the crop frame inside the photo, and starts it in the requested shape', () => {
  const all = { left: 0, top: 0, right: 300, bottom: 400 };
  // At scale 1001 / 300 the height 400 rounds to 1335, so it is cut to 1333.
  expect(regionOf(all, photo, { width: 1001, height: 1333 })).toEqual({
    left: 0,
    top: 0,
    width: 1001,
    height: 1333,
  });
  expect(regionOf(frame, photo, { width: 600, height: 800 })).toEqual({
    left: 100,
    top: 200,
    width: 400,
    height: 400,
  });
  const { left, right, top, bottom } = firstFrame(photo, { width: 900, height: 300 });
  expect((right - left) / (bottom - top)).toBeCloseTo(3);
});
