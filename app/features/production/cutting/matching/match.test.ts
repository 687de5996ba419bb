/*
 * Tests the rules in `match.ts`: which count is offered, which lines are refused or sent, how
 * colleagues' changes are merged, and how the search matches.
 */
import { isOmitted } from '@/services/response/rawValues';
import { coerceTo } from '@/services/response/responseAs';

import {
  isComplete,
  matchesSearch,
  offered,
  onNewestBaskets,
  savedLine,
  validateLine,
  validateSum,
} from './match';
import { type PhoiKienItem, phoiKienItem } from './types';

/**
 * A line of 40 parts, all still open, with basket number 7 entered; each test overrides just what
 * it is about.
 */
const line = (fields: Partial<PhoiKienItem>): PhoiKienItem => ({
  ...phoiKienItem,
  tong_SoSP: 40,
  soSP_ConLai: 40,
  gioPhoiKien: 7,
  ...fields,
});

test('offers the remaining quantity of a line without a basket', () => {
  expect(offered(line({})).soSanPham_PhoiKien).toBe(40);
  expect(offered(line({ soSP_ConLai: 15 })).soSanPham_PhoiKien).toBe(15);
  // A remaining count of 0 falls back on the total, hence 40.
  expect(offered(line({ soSP_ConLai: 0 })).soSanPham_PhoiKien).toBe(40);
  expect(offered(line({ id_GioPhoiKien: 3 })).soSanPham_PhoiKien).toBe(0);
});

test('subtracts the quantity in a basket from its line', () => {
  const told = coerceTo(phoiKienItem, { id_ThuTuTrai: 5, tong_SoSP: 40, soSP_ConLai: 25 });
  const fields = ['gioPhoiKien', 'viTriPhoiKien'] as const;
  // A line without a basket comes back with the missing fields filled in; one with a basket comes
  // back untouched, with both still marked as omitted.
  expect(fields.filter(field => isOmitted(offered(told), field))).toEqual([]);
  expect(fields.filter(field => isOmitted(offered({ ...told, id_GioPhoiKien: 3 }), field))).toEqual(fields);
});

// The limit is the remaining count, or the total if that is 0: 16 exceeds 15, and 41 exceeds the
// total of 40.
test.each([
  [{ soSanPham_PhoiKien: '0' }, /không được lớn hơn 0/],
  [{ soSanPham_PhoiKien: '-5' }, /không được lớn hơn 0/],
  [{ soSanPham_PhoiKien: '16', soSP_ConLai: 15 }, /lớn hơn số sp còn lại/],
  [{ soSanPham_PhoiKien: '41', soSP_ConLai: 0 }, /lớn hơn số sp còn lại/],
])('%p is refused', (fields, refusal) => expect(validateLine(line(fields))).toMatch(refusal));

test('allows matching the whole remaining quantity', () => {
  expect(validateLine(line({ soSanPham_PhoiKien: '40', soSP_ConLai: 0 }))).toBe(false);
  expect(validateLine(line({ soSanPham_PhoiKien: 15, soSP_ConLai: 15 }))).toBe(false);
  // The sum is 30 + 11 = 41, typed text and number alike; a total of 41 passes and 40 doesn't.
  const lines = [line({ soSanPham_PhoiKien: '30' }), line({ soSanPham_PhoiKien: 11 })];
  expect(validateSum(lines, 41)).toBe(false);
  expect(validateSum(lines, 40)).toMatch(/lớn hơn tổng số/);
});

test('sends only lines with a basket and a count, as numbers', () => {
  expect(isComplete(line({ gioPhoiKien: 0, soSanPham_PhoiKien: 5 }))).toBe(false);
  expect(isComplete(line({ gioPhoiKien: ' ', soSanPham_PhoiKien: 5 }))).toBe(false);
  expect(isComplete(line({ soSanPham_PhoiKien: '' }))).toBe(false);
  // A typed 0 counts as complete so that `validateLine` can refuse it with a message rather than
  // the line being skipped silently.
  expect(isComplete(line({ soSanPham_PhoiKien: '0' }))).toBe(true);
  expect(savedLine(line({ soSanPham_PhoiKien: '12', gioPhoiKien: '8' }))).toMatchObject({
    soSanPham_PhoiKien: 12,
    gioPhoiKien: 8,
  });
});

test('keeps a colleague’s corrected count when a basket is moved, and sends a new basket as entered', () => {
  const basket = line({ id_GioPhoiKien: 3, soSanPham_PhoiKien: 56 });
  const added = line({ soSanPham_PhoiKien: '40' });
  const moved = { ...basket, viTriPhoiKien: 'Kệ 9' };
  // The versions the user started from: 56 in the basket and 15 offered for the new line.
  const known = [{ rows: [basket, { ...added, soSanPham_PhoiKien: 15 }], head: {} }];
  const newest = [{ ...basket, soSanPham_PhoiKien: 50 }, line({ soSanPham_PhoiKien: 10 })];
  // Only the place was edited, so the newer count of 50 wins over 56. The new line has no basket
  // to merge with and keeps its 40.
  expect(onNewestBaskets({ changed: [moved, added], baseVersions: known }, newest)).toEqual({
    lines: [{ ...moved, soSanPham_PhoiKien: 50 }, added],
    replaced: [],
  });
  // Here both sides changed the 56, to 55 and to 50, so the colleague's value is reported in
  // `replaced`.
  const corrected = { ...moved, soSanPham_PhoiKien: '55' };
  expect(onNewestBaskets({ changed: [corrected], baseVersions: known }, newest).replaced).toEqual([
    expect.stringContaining('Số sản phẩm PK 50'),
  ]);
});

// Accents and case don't matter, and "ban5" finds "Bàn52" by its beginning. Each word must occur,
// special characters are taken literally, and an empty search finds everything.
test.each([
  ['ban5', true],
  ['BÀN5 đỏ', true],
  ['ban5 xanh', false],
  ['(\\', false],
  ['', true],
])('a search for %p finds it: %p', (search, isFound) =>
  expect(matchesSearch(line({ dauBan: '52', tenMau_SanPham: 'Đỏ' }), search)).toBe(isFound),
);
