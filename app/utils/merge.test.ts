import { withChosen } from './merge';

test.each([
  ['added by both', [1, 2], [1], [1, 3], [1, 3, 2]],
  ['taken out by another', [1, 2], [1, 2], [1], [1]],
  ['taken out here', [1], [1, 2], [1, 2, 3], [1, 3]],
  ['added by both alike', [1, 2], [1], [1, 2], [1, 2]],
])('among what is chosen, what was %s', (_, own, begun, newest, result) => {
  expect(withChosen(own, begun, newest, Object.is)).toEqual(result);
});
