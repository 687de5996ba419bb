/*
 * Checks the limits on a returned quantity and the two ways of matching a roll with a search text.
 */
import { holds, isCalled, returnRefusal } from './rules';

const missing = 'Vui lòng nhập số lượng nhập lại';
const tooMuch = 'Đã nhập quá số lượng xuất';

// In floating point 8.2 + 0.1 isn't exactly 8.3, yet it must pass, while rounding must still tell
// 8.301 from 8.3.
test.each([
  ['', missing],
  [undefined, missing],
  ['0', missing],
  ['-3', missing],
  ['.', missing],
  ['1.2.3', missing],
  ['8.3', undefined],
  [8.2 + 0.1, undefined],
  ['8.301', tooMuch],
])('%s of 8.3 issued', (typed, refusal) => {
  expect(returnRefusal(typed, 8.3)).toBe(refusal);
});

test('a roll is found by a part of its numbers, or by one of them as a whole', () => {
  const roll = { roll_No: 'R0012', lot_No: '7' };
  // Matching is case-sensitive, so r0012 finds nothing.
  const searches = ['', '12', '7', 'r0012', 'R0012'];
  expect(searches.map(search => holds(roll, search))).toEqual([true, true, true, false, true]);
  expect(searches.map(search => isCalled(roll, search))).toEqual([true, false, true, false, true]);
});
