/*
 * Feeds each answer back into `toggled` and checks the whole series of results.
 */
import { toggled } from './survey';

test('several choices are sent in the order in which they were ticked', () => {
  const answers = [3, 7, 3, 7].reduce<string[]>((sent, id) => [...sent, toggled(sent.at(-1) ?? '', id)], []);
  expect(answers).toEqual(['3', '3,7', '7', '']);
});
