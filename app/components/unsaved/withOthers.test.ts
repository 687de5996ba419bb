import { withChosen } from './withOthers';

test.each([
  ['added by both', [1, 3], [1, 2], [1], [1, 3, 2]],
  ['taken out by another', [1], [1, 2], [1, 2], [1]],
  ['taken out here', [1, 2, 3], [1], [1, 2], [1, 3]],
  ['added by both alike', [1, 2], [1, 2], [1], [1, 2]],
])('among what is chosen, what was %s', (_, stored, chosen, from, result) => {
  expect(withChosen(stored, chosen, from, Number)).toEqual(result);
});
