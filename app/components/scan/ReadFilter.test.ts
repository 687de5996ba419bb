import { ReadFilter } from './ReadFilter';

/**
 * What is read of the codes in view. A letter is half a second: "-" without a code, small under a dialog; "|" is a
 * minute on another screen or behind a sheet. At "!" the look-up of A has failed.
 */
function reads(view: string, repeat: boolean) {
  const filter = new ReadFilter();
  let now = 0;
  const read = (letter: string) => {
    now += letter === '|' ? 60_000 : 500;
    if (letter === '|') filter.resume(now);
    if (letter === '!') filter.tryAgain('A');
    if (!/\w/.test(letter)) return false;
    const code = letter.toUpperCase();
    return filter.isRead(code, { paused: letter !== code, repeat }, now);
  };
  return [...view].map(letter => (read(letter) ? letter : ' ')).join('');
}

test.each([
  ['a code that stays in view', 'AAAAAAAAA', 'A        ', 'A   A   A'],
  ['a code shown again', 'AA----A', 'A     A', 'A     A'],
  ['the next code waits for the rest after a read', 'ABBBB', 'A   B', 'A   B'],
  ['a label shown again after the next one', 'AAABBAAAAA', 'A   B   A ', 'A   B   A '],
  ['a label shown again while the next one is looked up', 'AAA-BaaAAA', 'A   B   A ', 'A   B   A '],
  ['codes side by side', 'ABABABABABABAB', 'A    B        ', 'A   A   A   A '],
  ['a code that stays under a dialog', 'AAaaaaaaAAAA', 'A           ', 'A          A'],
  ['the same, if the dialog takes long to open', 'A--aaaaAAAA', 'A          ', 'A         A'],
  ['a code first shown under a dialog', 'A---bbbbB', 'A       B', 'A       B'],
  ['a code whose look-up failed, after the notice', 'A!aaaaAAAABBBBB', 'A        A   B ', 'A        A   B '],
  ['the code that led to another screen, on the way back', 'AAA|AAAAA', 'A        ', 'A      A '],
  ['the same, if the camera takes long to focus', 'AAA|--AAAA', 'A         ', 'A      A  '],
  ['the code before it, on the way back', 'AAABB|AAA', 'A   B A  ', 'A   B A  '],
])('%s', (_, view, once, repeated) => {
  expect(reads(view, false)).toBe(once);
  expect(reads(view, true)).toBe(repeated);
});

test('still loads data if the phone’s clock was set back', () => {
  const filter = new ReadFilter();
  const hour = 3_600_000;
  expect([2 * hour, hour].map(now => filter.isRead('A', {}, now))).toEqual([true, true]);
});
