/*
 * Tests positions together with the generic edits: edits are made on the shown rows, merged into a
 * newer saved list and compared in the form that is stored. `known` stands for the edits of
 * requests that got no response.
 */
import { dialogs } from '@/notices/dialogs';

import { type Edits, onNewest, unstored, withAdded, withEdit, withTakenBack } from './edits';
import { newPosition, positions, shownPositions, toStore, validatePositions } from './positions';
import type { Position } from './types';

const at = (soTT: number, soTheTaiSan: string, maNS_ID?: number): Position => ({
  soTT,
  soTheTaiSan,
  maNS_ID,
  nhanSu: undefined,
});
const shown = [at(1, 'A', 11), at(2, 'B', 12)];

/** The user changes the position in this place. */
const edit = (
  edits: Edits<Position>,
  index: number,
  change: Partial<Position>,
  known: Edits<Position>[] = [],
) => withEdit(edits, shownPositions(shown, edits, known)[index], change);
const add = (edits: Edits<Position>, card: string) => {
  const added = withAdded(edits, newPosition, shown.map(positions.keyOf));
  // Added rows come after the saved ones, so the newest is last: with two saved and one added, its
  // index is 2 + 1 - 1 = 2.
  return edit(added, shown.length + added.filter(({ beside }) => beside).length - 1, { soTheTaiSan: card });
};
/**
 * Reduces each position to number, card and worker, in that order.
 */
const stored = async (newest: Position[], edits: Edits<Position>, known: Edits<Position>[] = []) =>
  toStore(await onNewest(positions, newest, edits, known)).map(position => Object.values(position));

test('shows the name of a newly chosen worker at a position', () => {
  const stored = [{ ...at(1, 'A', 11), nhanSu: { hoTen: 'Lộc' } }];
  const edits = withEdit([], shownPositions(stored, [], [])[0], { maNS_ID: 21, nhanSu: { hoTen: 'Mai' } });
  expect(shownPositions(stored, edits, [])[0].row).toMatchObject({ maNS_ID: 21, nhanSu: { hoTen: 'Mai' } });
});

test('adds the user’s changes to the positions as colleagues have saved them', async () => {
  // Number 3 has been taken by a colleague in the meantime, so the added card C becomes position
  // 4. The colleague's worker 22 stays, as the user didn't edit that position.
  const edits = add(edit([], 0, { maNS_ID: 21 }), 'C');
  expect(await stored([at(1, 'A', 11), at(2, 'B', 22), at(3, 'E', 15)], edits)).toEqual([
    [1, 'A', 21],
    [2, 'B', 22],
    [3, 'E', 15],
    [4, 'C', null],
  ]);
});

test('asks if a colleague has corrected the same, but not about the user’s own lost request', async () => {
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  const tried = edit([], 0, { maNS_ID: 21 });
  // The position began with 11, the user wants 21 and a colleague has saved 31. That is a
  // conflict, and answering no keeps 31.
  expect(await stored([at(1, 'A', 31), at(2, 'B', 12)], tried)).toContainEqual([1, 'A', 31]);
  expect(ask).toHaveBeenCalledTimes(1);
  const right = edit(tried, 0, { maNS_ID: 11 });
  // The user has undone the edit, but worker 21 may have been saved. Position 1 is therefore sent
  // again as shown, with worker 11.
  const takenBack = withTakenBack(positions, shown, [], [[], tried]);
  for (const edits of [right, takenBack])
    expect(await stored([at(1, 'A', 21), at(2, 'B', 12)], edits, [[], tried])).toContainEqual([1, 'A', 11]);
  // Still one question: the saved 21 is among the user's own sent versions, so it isn't a
  // colleague's change.
  expect(ask).toHaveBeenCalledTimes(1);
});

test('corrects a new machine that was saved without a response, instead of adding it again', async () => {
  const tried = add([], 'C');
  const now = [...shown, at(3, 'C')];
  // Position 3 wasn't there when the row was added and has the same card, so the edit counts as
  // saved.
  expect(unstored(positions, now, tried, [tried])).toEqual([]);
  const right = edit(tried, 2, { soTheTaiSan: 'F' });
  // The card is now F, but the sent version with C still links the edit to position 3. It remains
  // unsaved because the cards differ.
  expect(unstored(positions, now, right, [tried])).toEqual(right);
  expect((await stored(now, right, [tried])).slice(2)).toEqual([[3, 'F', null]]);
  // The user has removed the first machine after a request without a response, but it is saved.
  expect((await stored(now, add([], 'D'), [tried])).slice(2)).toEqual([
    [3, 'C', null],
    [4, 'D', null],
  ]);
});

// Only a row whose card differs from its saved one is blamed for a repeat. After a swap each card
// still occurs once, so nothing is refused.
test.each([
  ['a card that is scanned again', add([], 'B'), 'Vị trí 3: thẻ B đã có ở vị trí 2'],
  ['a card given to two', edit([], 0, { soTheTaiSan: 'B' }), 'Vị trí 1: thẻ B đã có ở vị trí 2'],
  [
    'cards changed for each other',
    edit(edit([], 0, { soTheTaiSan: 'B' }), 1, { soTheTaiSan: 'A' }),
    undefined,
  ],
  ['no card', add([], ''), 'Vị trí 3 chưa có số thẻ tài sản'],
])('%s', (_, edits, refusal) => expect(validatePositions(shownPositions(shown, edits, []))).toBe(refusal));
