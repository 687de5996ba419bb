import { addressOf } from './MediaViewer';
import { pageAfter } from './pageAfter';
import { zoomed } from './zoomed';

test.each([
  ['/data/x.jpg', 'file:///data/x.jpg'],
  ['file:///data/x.jpg', 'file:///data/x.jpg'],
  ['http://may.chu/x.jpg', 'http://may.chu/x.jpg'],
  ['/data/http/x.jpg', 'file:///data/http/x.jpg'],
])('the picture %s is read from %s', (uri, address) => {
  expect(addressOf(uri)).toBe(address);
});

test.each([
  ['a long way', 1, -0.4, 0, 2],
  ['a short way', 1, -0.2, 0, 1],
  ['a flick', 1, 0.1, 800, 0],
  ['a flick back', 1, -0.2, 800, 1],
  ['beyond the last one', 2, -0.4, 0, 2],
])('a finger moves a picture %s', (_, page, moved, speed, next) =>
  expect(pageAfter(page, moved, speed, 2)).toBe(next),
);

test('keeps an enlarged photo under the fingers and its edges outside the frame', () => {
  const frame = { width: 300, height: 600 };
  const whole = { scale: 1, x: 0, y: 0 };
  const at = { x: 60, y: -100 };
  const twice = zoomed(whole, 2, at, at, frame);
  expect(twice).toEqual({ scale: 2, x: -60, y: 100 });
  expect(zoomed(twice, 2, { x: 0, y: 0 }, { x: -500, y: 0 }, frame)).toEqual({ scale: 2, x: -150, y: 100 });
  expect(zoomed(twice, 0.3, at, at, frame)).toEqual({ ...whole, x: expect.closeTo(0), y: expect.closeTo(0) });
});

test('moves a photo that is smaller than its frame up to the margin, and lets it shrink further', () => {
  const [frame, content] = [
    { width: 300, height: 600 },
    { width: 300, height: 200 },
  ];
  const limits = { smallest: 0.5, largest: 30, margin: 50 };
  const far = { x: 500, y: -500 };
  const middle = { x: 0, y: 0 };
  const move = (scale: number) => zoomed({ scale: 1, ...middle }, scale, middle, far, frame, limits, content);
  expect([move(1), move(0.1), move(4)]).toEqual([
    { scale: 1, x: 50, y: -50 },
    { scale: 0.5, x: 50, y: -50 },
    { scale: 4, x: 500, y: -150 },
  ]);
});
