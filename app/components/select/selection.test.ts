/*
 * Checks what a tap does to a selection and which rows a search leaves, on a few names that differ
 * partly in their accents alone.
 */
import { rowsMatching, selectionAfterTap } from './selection';

interface Shelf {
  id: number;
  name: string;
}
const shelves = ['Kho vải', 'Kho phụ liệu', 'Khớ Váy'].map((name, id): Shelf => ({ id, name }));
const [fabric, accessories] = shelves;
/**
 * Compares ids, so the copies made with `{ ...fabric }` below still count as the chosen entry.
 */
const checkSelected = (selected: Shelf[], { id }: Shelf) => selected.some(held => held.id === id);

test.each([
  ['a single choice replaces the former', false, [fabric], accessories, [accessories]],
  ['tapping it again takes it back', false, [{ ...fabric }], fabric, []],
  ['several add up', true, [fabric], accessories, [fabric, accessories]],
  ['and go one by one', true, [{ ...fabric }, accessories], fabric, [accessories]],
])('%s', (_, multiple, selected, tapped, next) =>
  expect(selectionAfterTap(selected, tapped, checkSelected, multiple)).toEqual(next),
);

test('matches each word separately if the search asks for it', () => {
  const found = (search: string) =>
    rowsMatching(['Trần Văn Lộc', 'Lê Lộc'], name => name, search, { byWords: true }).map(({ text }) => text);
  // The double space must not produce an empty word, and "tran" rules out "Lê Lộc".
  expect([found('tran  loc'), found('lộc')]).toEqual([['Trần Văn Lộc'], ['Trần Văn Lộc', 'Lê Lộc']]);
});

// Blanks alone leave all rows. "KHỚ VÁ" becomes "kho va", which begins both "kho vai" and "kho
// vay". "2." matches the number that `textOf` puts before the second name.
test.each([
  ['kho vai', [0]],
  ['  ', [0, 1, 2]],
  ['KHỚ VÁ', [0, 2]],
  ['2.', [1]],
])('the search "%s" leaves the rows %j as they were written', (search, places) => {
  const textOf = ({ name }: Shelf, index: number) => `${index + 1}. ${name}`;
  const rows = rowsMatching(shelves, textOf, search);
  expect(rows.map(row => row.text)).toEqual(places.map(index => textOf(shelves[index], index)));
});
