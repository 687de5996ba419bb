import {
  noEdits,
  refusePositions,
  toStore,
  withEdit,
  withEdits,
  withoutAdded,
  withoutStored,
} from './positions';

const at = (soTT: number, soTheTaiSan: string, maNS_ID?: number) => ({ soTT, soTheTaiSan, maNS_ID });

test('positions go out as colleagues have left them, with what was changed; a machine stands in one place', () => {
  const shown = [at(1, 'A', 11), at(2, 'B', 12)];
  const added = [
    { soTheTaiSan: '', maNS_ID: undefined },
    { soTheTaiSan: 'D', maNS_ID: 14 },
  ];
  let edits = withEdit({ changed: {}, added }, shown, at(1, 'A'), { maNS_ID: 21 });
  edits = withEdit(edits, shown, at(3, ''), { soTheTaiSan: 'C' });
  expect(withEdits(shown, edits)).toEqual([at(1, 'A', 21), at(2, 'B', 12), at(3, 'C'), at(4, 'D', 14)]);

  const colleagues = [at(1, 'A', 11), at(2, 'B', 22), at(3, 'E', 15)];
  expect(toStore(colleagues, edits, [noEdits], shown)).toEqual([
    at(1, 'A', 21),
    at(2, 'B', 22),
    at(3, 'E', 15),
    at(4, 'C'),
    at(5, 'D', 14),
  ]);
  // The answer got lost, and a card is put right: it is still the same machine.
  const lost = withEdits(shown, edits);
  const right = withEdit(edits, shown, at(4, 'D'), { soTheTaiSan: 'F' });
  expect(toStore(lost, right, [noEdits, edits], shown)).toEqual([...lost.slice(0, 3), at(4, 'F', 14)]);
  expect(withoutStored(edits, lost)).toEqual(noEdits);
  expect(withoutStored(edits, shown)).toEqual(edits);
  expect(toStore(shown, withoutAdded(edits, shown, at(3, 'C')), [noEdits], shown)).toHaveLength(3);
  // A colleague has taken both away: the one that was changed stays.
  expect(toStore([], edits, [noEdits], shown)).toEqual([at(1, 'A', 21), at(2, 'C'), at(3, 'D', 14)]);
});

test.each([
  ['a card that is scanned again', {}, [at(3, 'B')], 'Vị trí 3: thẻ B đã có ở vị trí 2'],
  ['a card given to two', { 1: { soTheTaiSan: 'B' } }, [], 'Vị trí 1: thẻ B đã có ở vị trí 2'],
  ['cards changed for each other', { 1: { soTheTaiSan: 'B' }, 2: { soTheTaiSan: 'A' } }, [], undefined],
  ['no card', {}, [at(3, '')], 'Vị trí 3 chưa có số thẻ tài sản'],
])('%s', (_, changed, added, refusal) =>
  expect(refusePositions([at(1, 'A', 11), at(2, 'B', 12)], { changed, added })).toBe(refusal),
);
