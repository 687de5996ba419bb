/*
 * Checks the sums behind the seek bar, the volume slider and the timer, above all at the ends of
 * their ranges and where a width or duration is 0.
 */
import { placeOfTime, scrubsTo, timeOfPlace, timerText, volumeOfPlace } from './rules';

test.each([
  // time, duration, width, place
  [0, 80, 300, 0],
  [20, 80, 300, 75],
  [80, 80, 300, 300],
  [81, 80, 300, 300],
  [5, 0, 300, 0],
])('%d of %d seconds stand on a bar %d wide at %d', (time, duration, width, place) => {
  expect(placeOfTime(time, duration, width)).toBe(place);
});

test('a handle pulled beyond its bar stays at the end', () => {
  expect([-20, 75, 300, 400].map(place => timeOfPlace(place, 80, 300))).toEqual([0, 20, 80, 80]);
  expect([-20, 75, 150, 400].map(place => volumeOfPlace(place, 150))).toEqual([0, 0.5, 1, 1]);
  // A bar has no width before its layout, and dividing by it must not give NaN.
  expect(timeOfPlace(10, 80, 0)).toBe(0);
});

test('the picture follows a drag by steps, but not to the end', () => {
  const scrub = (time: number, step = 500) => scrubsTo(time, { currentTime: 10, duration: 60, step });
  // Exactly 500 ms from second 10 is enough, in either direction; 60 is refused because it is the
  // end.
  expect([10.4, 10.5, 9.5, 9.6, 60].map(time => scrub(time))).toEqual([false, true, true, false, false]);
  expect(scrub(30, 0)).toBe(false);
});

test('the timer shows what is left or what was played', () => {
  // Time left is rounded up, 75.4 to 76, and time played is rounded down, 65.9 to 65.
  expect(timerText(0, 75.4, true)).toBe('-01:16');
  expect(timerText(75.4, 75.4, true)).toBe('-00:00');
  expect(timerText(65.9, 4000, false)).toBe('01:05');
  expect(timerText(3900, 4000, false)).toBe('65:00');
});
