/*
 * Runs `unknownIn` and `only` on the same values against one shared set of names, so that what is
 * reported can be compared with what is left.
 */
import { fieldsOf, only, unknownIn } from './fields';

const fields = fieldsOf(['total', 'rights', 'rows[].id', 'rows[].photos[].uri', 'days.{date}[].guard']);
const sound = {
  total: 2,
  rights: ['meal'],
  rows: [
    { id: 1, photos: [] },
    { id: 2, photos: [{ uri: 'a' }] },
  ],
  days: { '2026-12-24': [{ guard: 'Mai' }], '2026-12-25': null },
};

test('reports no unknown fields in a response with known ones, and removes none', () => {
  expect([...unknownIn(sound, fields)]).toEqual([]);
  expect(only(sound, fields)).toEqual(sound);
});

// `lot` is reported once although two rows have it, and `gone` not at all because it is undefined.
// An unknown list such as `car` counts even when empty. `days.guard` is reported because a plain
// value can't take the place of a date that should hold rows.
test.each<[object, string[], object]>([
  [{ total: 1, left: 0, gone: undefined }, ['left'], { total: 1 }],
  [
    { rows: [{ id: 1 }, { id: 2, lot: 'A' }, { lot: 'B' }] },
    ['rows[].lot'],
    { rows: [{ id: 1 }, { id: 2 }, {}] },
  ],
  [{ total: { sum: 1 } }, ['total.sum'], { total: {} }],
  [{ rows: { id: 1 } }, ['rows.id'], { rows: {} }],
  [
    { days: { monday: [{ guard: 'Mai', car: [] }] } },
    ['days.{}[].car'],
    { days: { monday: [{ guard: 'Mai' }] } },
  ],
  [{ days: { guard: 'Mai' } }, ['days.guard'], { days: {} }],
  [[{ total: 1 }], ['[].total'], [{}]],
])('%j has %j beyond what is known', (value, names, rest) => {
  expect([...unknownIn(value, fields)]).toEqual(names);
  expect(only(value, fields)).toEqual(rest);
});
