/*
 * Tests the helpers that work without a screen: the tolerance check, the reading of typed sizes,
 * the name and address of the spreadsheet, inch fractions and the order of teams. The helpers are
 * called directly with literal values, so no request is sent.
 */
import { checksByTeam } from './checks';
import { inchText } from './inches';
import { describeExport } from './measureExport';
import { exportUrl as measureUrl } from './requests';
import { isOutOfTolerance, measuredSize } from './tolerance';
import { measuredGarment } from './types';

// A size on the bound passes: 50 with +1 and -1 accepts 51 and 49 but refuses 51.1. In the row for
// 10 the upper tolerance is -0.5; its absolute value gives 10 + 0.5 = 10.5, which still passes.
test.each([
  [50, 1, -1, 51, false],
  [50, 1, -1, 49, false],
  [50, 1, -1, 51.1, true],
  [50, 1, -1, '48.9', true],
  [10, -0.5, 0, 10.5, false],
  // 8.2 + 0.1 is 8.2999… in binary.
  [8.2, 0.1, 0.1, '8.3', false],
  [8.2, 0.1, 0.1, 8.31, true],
])('a size of %s with +%s %s, measured as %s', (kichCo, saiSoTren, saiSoDuoi, kichCoThucTe, isOut) => {
  expect(isOutOfTolerance({ kichCo, saiSoTren, saiSoDuoi, kichCoThucTe })).toBe(isOut);
});

test('treats an empty or unreadable size as missing, but not 0', () => {
  expect(['', ' ', null, '5a', '0'].map(kichCoThucTe => measuredSize({ kichCoThucTe }))).toEqual([
    ...[undefined, undefined, undefined, undefined],
    0,
  ]);
});

// The space, `&` and `#` in the code would break or cut the query if they went out unencoded.
test('the spreadsheet of an item is named after its day, and its code reaches the back end whole', () => {
  const item = { danChuyenID: 123, maHang: 'AK 22&07#1' };
  expect(describeExport(item, '05/03/2024', 1).name).toBe('ts_123_05_03_endline.xls');
  expect(describeExport(item, '05/03/2024', 0).name).toBe('ts_123_05_03_inline.xls');
  const url = measureUrl({ maHang: item.maHang, donViID: 101, ngay: '05/03/2024', loaiKiem: 1 });
  expect(url).toContain('AK%20');
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({
    maHang: item.maHang,
    donViID: '101',
    ngay: '05/03/2024',
    loaiKiem: '1',
  });
});

test.each([
  [0.375, '3/8'],
  [2.5, '2 1/2'],
  [2, '2'],
  [0, ''],
  // No eighth: none of it is dropped.
  [2.3, '2.3'],
  [2.0625, '2.0625'],
  [2.9996, '3'],
  [-0.25, '-1/4'],
])('%s inches are written %j', (value, text) => {
  expect(inchText(value)).toBe(text);
});

test('teams whose names are numbers come in their order', () => {
  const check = (tenBoPhan: string) => ({ ...measuredGarment, tenBoPhan });
  const namesOf = (...names: string[]) => checksByTeam(names.map(check)).map(({ title }) => title);
  // Compared as text, '10' would come before '2'. The empty name goes last.
  expect(namesOf('10', '2', '', '1')).toEqual(['1', '2', '10', '']);
  expect(namesOf('Tổ 5', 'Tổ 1')).toEqual(['Tổ 5', 'Tổ 1']);
});
