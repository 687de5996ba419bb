import { readTypedDate, typedDate } from './typedDate';

/** Text in the field after typing `text` character by character. */
const typed = (text: string) => [...text].reduce((held, sign) => typedDate(held + sign), '');

test.each([
  ['05031990', '05/03/1990', '05/03/1990'],
  ['5/3/1990', '5/3/1990', '05/03/1990'],
  ['05-03-1990', '05/03/1990', '05/03/1990'],
  ['5. 3. 19901', '5/3/1990', '05/03/1990'],
  ['//31/2/1990', '31/2/1990', undefined],
  ['5/3/90', '5/3/90', undefined],
  ['5/', '5/', undefined],
  ['', '', undefined],
])('typed as "%s" a day shows as "%s" and is read as %p', (text, shown, day) => {
  expect(typed(text)).toBe(shown);
  expect(typedDate(text)).toBe(shown);
  expect(readTypedDate(shown)?.format('DD/MM/YYYY')).toBe(day);
});

test('a digit can be taken out of the middle and typed anew', () =>
  expect(['05/0/1990', '05/09/1990'].map(typedDate)).toEqual(['05/0/1990', '05/09/1990']));
