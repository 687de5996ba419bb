import { reactionAt } from './reactions';

test.each([
  [34.9, 0],
  [35, 1],
  [88.33, 2],
  [301.64, 5],
  [301.65, 6],
  [354.98, 6],
  [355, 0],
])('a finger at %p means reaction %p', (x, code) => expect(reactionAt(x)).toBe(code));

test('the bands follow the icons of a narrow phone', () => {
  expect([20, 275, 290].map(x => reactionAt(x, { left: 18, width: 45 }))).toEqual([1, 6, 0]);
});
