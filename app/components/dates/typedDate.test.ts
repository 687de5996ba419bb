import { readTypedDate, typedDate } from './typedDate';

/** Text in the field after typing `text` character by character. */
const typed = (text: string) => [...text].reduce((held, sign) => typedDate(held, held + sign), '');

test.each([
  ['05031990', '05/03/1990', '05/03/1990'],
  ['5/3/1990', '5/3/1990', '05/03/1990'],
  ['05-03-1990', '05-03-1990', '05/03/1990'],
  ['05/03/19901', '05/03/19901', undefined],
  ['31/2/1990', '31/2/1990', undefined],
  ['5/3/90', '5/3/90', undefined],
  ['10/5/0319', '10/5/0319', undefined],
  ['5/', '5/', undefined],
  ['', '', undefined],
])('typed as "%s" a day shows as "%s" and is read as %p', (text, shown, day) => {
  expect(typed(text)).toBe(shown);
  expect(readTypedDate(shown)?.format('DD/MM/YYYY')).toBe(day);
});

test('keeps month and year where they are while the day is corrected', () => {
  const steps = ['05/03/1990', '0/03/1990', '/03/1990', '1/03/1990', '12/03/1990'];
  expect(steps.slice(1).map((text, index) => typedDate(steps[index], text))).toEqual(steps.slice(1));
  expect(readTypedDate('12/03/1990')?.format('DD/MM/YYYY')).toBe('12/03/1990');
});

test('reads a pasted day without slashes', () =>
  expect(readTypedDate('05031990')?.format('DD/MM/YYYY')).toBe('05/03/1990'));
