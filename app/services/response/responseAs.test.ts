/*
 * Sends replies of many shapes through `coerceTo` with the sample `truck`, then follows the result
 * along the path a record takes in the app. `coerceTo` gives it types and defaults and keeps the
 * raw values under symbols, `toPlain` and `fromPlain` carry these through JSON, and `restoreRaw`
 * puts them back for sending. Further tests check which fields `omittedFields` names, and how
 * `keepLocalUpdates` combines a new response, the first one and what is shown.
 */
import { keepLocalUpdates } from './localUpdates';
import { omittedFields } from './omittedFields';
import { fromPlain, restoreRaw, toPlain } from './rawValues';
import { coerceTo, maybe } from './responseAs';

/** Removes the raw values that a record keeps. */
const plain = <T>(value: T): T => JSON.parse(JSON.stringify(value));

/**
 * Only the types count here, not the values: `coerceTo` has fixed defaults of its own. The single
 * row of `hang` is the model for each row of a list.
 */
const truck = {
  id: 0,
  bienSo: '',
  dangCho: false,
  giaoLuc: maybe(''),
  canNang: maybe(0),
  taiXe: { ten: '' },
  phuXe: maybe({ ten: '' }),
  hang: [{ ten: '', soLuong: 0 }],
};

/**
 * The two undefined fields have to be written out. `recordLike` also tests whether the name is in
 * the record, so without them it would make a changed copy.
 */
const whole = {
  id: 7,
  bienSo: '29C-123.45',
  dangCho: true,
  giaoLuc: undefined,
  canNang: 0,
  taiXe: { ten: 'An' },
  phuXe: undefined,
  hang: [{ ten: 'Vải', soLuong: 2 }],
};

test('returns a valid response unchanged, with the fields that the sample lacks', () => {
  // `recordLike` walks through the sample's fields only, so `mauXe` is neither checked nor
  // dropped. `toBe` demands the very same object, not an equal one.
  const reply = { ...whole, mauXe: 'xanh' };
  expect(coerceTo(truck, reply)).toBe(reply);
  // A missing field isn't added: spread over another record, it would hide that record's value.
  expect(coerceTo(truck, { id: 7 })).not.toHaveProperty('giaoLuc');
});

// The last column holds only what differs from the defaults below. In the second case `rowsLike`
// drops the null row, and "2,5" isn't read as 2.5 but ends as 0. A blank or unreadable `canNang`
// becomes undefined instead, because the sample wraps it in `maybe`.
test.each([
  ['null for what is empty', { id: 7, bienSo: null, taiXe: null, hang: null }, { bienSo: '', hang: [] }],
  [
    'another type',
    { id: '7', bienSo: 29, dangCho: 1, hang: [{ soLuong: '2,5' }, null] },
    { bienSo: '29', dangCho: true, hang: [{ ten: '', soLuong: 0 }] },
  ],
  [
    'what may be missing',
    { id: 7, canNang: ' ', giaoLuc: null, phuXe: { ten: null } },
    { phuXe: { ten: '' } },
  ],
  ['an unreadable number that may be missing', { id: 7, canNang: 'chưa cân' }, {}],
  ['nothing at all but an id', { id: 7 }, {}],
])('%s', (_, reply, expected) => {
  // `toEqual` compares symbol keys too, so the raw values have to go first. It treats an undefined
  // field like a missing one.
  expect(plain(coerceTo(truck, reply))).toEqual({
    id: 7,
    bienSo: '',
    dangCho: false,
    giaoLuc: undefined,
    canNang: undefined,
    taiXe: { ten: '' },
    phuXe: undefined,
    hang: [],
    ...expected,
  });
});

test('keeps an ID as text unless it is a plain number', () => {
  // A text becomes a number only if the number is written the same way again: "007" would come
  // back as "7", so it stays text. The empty text isn't a code and gets the default 0.
  const ids = ['12', 'L01', '007', ''].map(id => coerceTo({ id: 0 }, { id }).id);
  expect(ids).toEqual([12, 'L01', '007', 0]);
});

test('replaces a value that isn’t a list or record with an empty one', () => {
  expect(coerceTo([truck], 'lỗi')).toEqual([]);
  expect(plain(coerceTo({ ten: '' }, null))).toEqual({ ten: '' });
});

// The replacer moves the symbols of each nested record before JSON drops them. The reviver works
// from the inside out, so a record's mark refers to the finished list inside it, and `restoreRaw`
// still finds the two identical.
test.each([
  ['at once', <T>(held: T) => held],
  [
    'after it was on the phone',
    <T>(held: T): T =>
      JSON.parse(
        JSON.stringify(held, (_, field) => toPlain(field)),
        (_, field) => fromPlain(field),
      ),
  ],
])('a record goes back as it came, but for what was changed: %s', (_, persisted) => {
  const came = { id: '7', bienSo: null, dangCho: 'True', canNang: '2.5', hang: [{ ten: null }], phienBan: 3 };
  const held = persisted(coerceTo(truck, came));
  expect(held).toMatchObject({ id: 7, bienSo: '', dangCho: true, canNang: 2.5, hang: [{ soLuong: 0 }] });
  // The spread shows that a copy keeps its raw values. Omitted fields such as `taiXe` come back as
  // undefined, which JSON drops.
  expect(JSON.parse(JSON.stringify(restoreRaw({ ...held })))).toEqual(came);
  // The new list is no longer the one that was remembered, so `restoreRaw` goes into its rows: the
  // untouched `ten` returns to null, while `soLuong` is sent as 4.
  const changed = { ...held, dangCho: false, hang: held.hang.map(line => ({ ...line, soLuong: 4 })) };
  expect(JSON.parse(JSON.stringify(restoreRaw({ truck: persisted(changed) })))).toEqual({
    truck: { ...came, dangCho: false, hang: [{ ten: null, soLuong: 4 }] },
  });
});

test('names fields that a response lacks or has with another type, however deep', () => {
  const reply = {
    id: 7,
    bienSo: null,
    giaoLuc: '',
    taiXe: {},
    hang: [{ ten: 'Vải' }, { ten: 'Chỉ', mau: 'đỏ' }],
  };
  // Null and an empty text count as received, so `bienSo` and `giaoLuc` aren't named. Neither is
  // `mau`, which the sample lacks.
  expect(omittedFields(truck, [reply])).toEqual([
    'dangCho',
    'canNang',
    'taiXe.ten',
    'phuXe',
    'hang[].soLuong',
  ]);
  // The code "L01" and a 1 for a boolean are accepted, as `coerceTo` can use both.
  expect(omittedFields(truck, [{ ...whole, id: 'L01', bienSo: {}, canNang: 'nặng', dangCho: 1 }])).toEqual([
    'bienSo as a string',
    'canNang as a number',
  ]);
  expect(omittedFields([truck], [[]])).toEqual([]);
  // The second row has only an id, but a field that another row has doesn't count as omitted.
  expect(omittedFields({ results: [truck] }, [{ results: [whole, { id: 8 }] }])).toEqual([]);
  expect(omittedFields({ results: [truck] }, [{ data: [whole] }])).toEqual(['results']);
  expect(omittedFields([truck], [{ results: [whole] }])).toEqual(['[]']);
});

test('keeps a sent change if the next response lacks its field, and only then', () => {
  const read = (came: object) => coerceTo(truck, came);
  const first = read({ id: 7, bienSo: '29C', hang: [{ id: 1, ten: 'Vải' }] });
  const sent = { ...first, bienSo: '30A', giaoLuc: '08:00', taiXe: { ten: 'An' } };
  const shown = { ...sent, hang: first.hang.map(line => ({ ...line, ten: 'Chỉ', soLuong: 4 })) };

  // The rows come back in another order with a new one in front, so the change has to follow id 1
  // and not the position. That row takes the name "Cúc" from the response and keeps the 4, which
  // the response lacks.
  const again = keepLocalUpdates(
    read({ id: 7, bienSo: '29D', hang: [{ id: 2 }, { id: 1, ten: 'Cúc' }] }),
    first,
    shown,
  );
  expect(again).toMatchObject({ bienSo: '29D', giaoLuc: '08:00', taiXe: { ten: 'An' } });
  expect(again.hang).toMatchObject([{ soLuong: 0 }, { ten: 'Cúc', soLuong: 4 }]);
  expect(keepLocalUpdates(read({ id: 7, giaoLuc: null }), first, shown)).toMatchObject({
    giaoLuc: undefined,
    bienSo: '30A',
  });
  // A field that the user has emptied since is sent as empty; one that nobody has filled in isn't sent.
  const untold = keepLocalUpdates(read({ id: 7 }), first, sent);
  // If the mark still held the default '' as the read value, `restoreRaw` would take the emptied
  // `bienSo` for unchanged and leave it out.
  expect(plain(restoreRaw({ ...untold, bienSo: '' }))).toEqual({
    id: 7,
    bienSo: '',
    giaoLuc: '08:00',
    taiXe: { ten: 'An' },
  });
});

test.each([[null], [''], [{}], [[]]])(
  'a reply of %j replaces all that was sent: there is nothing any more',
  came => {
    const read = (reply: unknown) => coerceTo({ result: truck }, reply);
    const first = read({ result: { id: 7 } });
    const shown = { result: { ...first.result, bienSo: '30A' } };
    expect(plain(keepLocalUpdates(read(came), first, shown))).toEqual(plain(read({})));
    // Here the outer record remembers that `result` came, even if as null. For `{ code: 1 }` below
    // it remembers undefined, although `result` gets the same defaults in both cases.
    expect(plain(keepLocalUpdates(read({ result: came }), first, shown))).toEqual(plain(read({})));
    // Counted from nothing yesterday, it has nothing again today.
    expect(keepLocalUpdates(read(came), read(came), shown).result.bienSo).toBe('');
    // But a response with other fields only says nothing about this one.
    expect(keepLocalUpdates(read({ code: 1 }), first, shown)).toMatchObject(shown);
  },
);

test('keeps a sent change with its own row, also in lists of thousands', () => {
  const rowsOf = (ids: (id: number) => object) =>
    coerceTo(
      [{ id: 0, maCN: '', ghiChu: '' }],
      Array.from({ length: 4000 }, (_, id) => ids(id)),
    );
  // Writes a note into the first two rows, reads the same rows again without notes and returns
  // those that are left. The notes "0" and "1" are texts, so `||` doesn't drop the first.
  const notesAfter = (ids: (id: number) => object) => {
    const first = rowsOf(ids);
    const shown = first.map((row, index) => (index < 2 ? { ...row, ghiChu: `${index}` } : row));
    return keepLocalUpdates(rowsOf(ids), first, shown).flatMap(({ ghiChu }) => ghiChu || []);
  };
  // The ids start at 1, because 0 is also what a row without an id gets.
  expect(notesAfter(id => ({ id: id + 1, maCN: '01' }))).toEqual(['0', '1']);
  // All rows have the same code, so nobody knows to which of them a note belongs.
  expect(notesAfter(() => ({ maCN: '01' }))).toEqual([]);
});
