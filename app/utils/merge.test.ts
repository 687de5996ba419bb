import { rebaseList } from './merge';

test.each<[string, ...number[][]]>([
  ['added by both', [1, 2], [1], [1, 3], [1, 3, 2]],
  ['taken out by another', [1, 2], [1, 2], [1], [1]],
  ['taken out here', [1], [1, 2], [1, 2, 3], [1, 3]],
  ['added by both alike', [1, 2], [1], [1, 2], [1, 2]],
  ['sent without an answer, and another is chosen', [1, 3], [1], [1, 2], [1, 3], [1, 2]],
  ['taken out without an answer, and put in again', [1, 2], [1, 2], [1], [1, 2], [1]],
])('among what is chosen, what was %s', (_, own, base, newest, result, ...tried) => {
  expect(rebaseList(own, [base, ...tried], newest, Object.is)).toEqual(result);
});
