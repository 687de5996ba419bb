/*
 * Checks the report helpers with plain objects: names and periods of exports, the query of an
 * export's address, the error rate with its colours, the lookup of a unit, the order and grouping
 * of errors, and whether a repair came in time. Nothing is rendered and no request is sent. One
 * weekly export serves as the base that several tests spread and override.
 */
import { isFixedInTime } from './hours';
import { describeExport, offeredExports } from './lineExport';
import { exportUrl } from './requests';
import { errorRate, sharesFigure, unitIdOf } from './summary';
import { byCount, causesPie, errorsFigure } from './teamErrors';

/**
 * Has no `type`, so it stands for both kinds. 15/05/2023 is the Monday of ISO week 20.
 */
const week = { donViID: 101, tuNgay: '15/05/2023', denNgay: '20/05/2023', showType: 1 };

test('names a weekly export after its week, and any other after its days', () => {
  // The 7 replaces the clock, whose time would otherwise begin the file name.
  expect(describeExport(week, 7)).toEqual({
    name: '7_week_20.xls',
    title: 'Báo cáo QC chuyền tuần 20, loại kiểm: In/EndLine',
  });
  // Type 0 is a real kind, so only null or undefined may give "In/EndLine".
  expect(describeExport({ ...week, type: 0, showType: 0 }, 7)).toEqual({
    name: '7_time_range.xls',
    title: 'Báo cáo QC chuyền từ ngày 15/05/2023 đến ngày 20/05/2023, loại kiểm: Inline',
  });
  // The first of January 2027 is still in the last week of 2026.
  expect(describeExport({ ...week, tuNgay: '01/01/2027' }, 7).name).toBe('7_week_53.xls');
});

test.each([
  [undefined, 'null'],
  [0, '0'],
])('the kind %s is asked for as %s', (type, asked) => {
  expect(new URL(exportUrl({ ...week, type })).searchParams.get('type')).toBe(asked);
});

test('offers exports of the report’s own days and of the whole week in which it ends', () => {
  // 01/01/2027 is a Friday: the weekly export runs on to Sunday 03/01, the other stops with the
  // report.
  const asked = { fromDate: '28/12/2026', toDate: '01/01/2027', type: null, cumKCS: null };
  expect(offeredExports(asked)).toMatchObject([
    { tuNgay: '28/12/2026', denNgay: '03/01/2027', showType: 1, text: 'Tuần 53 (28/12 - 03/01)' },
    { tuNgay: '28/12/2026', denNgay: '01/01/2027', showType: 0 },
  ]);
});

// The colour follows the unrounded rate: 299 of 10000 is 2.99%, which reads 3.0% but stays below
// the yellow limit of 3. Errors and garments taken out count together, so 2 + 1 of 100 is yellow.
test.each([
  [12, 1, 0, '8.3%', '#FF0000'],
  [4, 4, 0, '100.0%', '#FF0000'],
  [100, 5, 0, '5.0%', '#FF0000'],
  [100, 2, 1, '3.0%', '#ffff00'],
  [10000, 299, 0, '3.0%', undefined],
  [0, 0, 0, '0.0%', undefined],
])('of %i inspected, %i with errors and %i taken out are %s', (tongKiem, kiemLoi, huyBo, text, color) => {
  expect(errorRate({ tongKiem, kiemLoi, huyBo })).toEqual({ text, color });
});

test('finds a unit by its ID, or by its name if the ID is missing', () => {
  const units = [
    { donViID: 101, tenTat: 'Sông Hậu' },
    { donViID: 102, tenTat: 'CN Sông Hậu 2' },
  ];
  // The ID wins even where the name fits another unit.
  expect(unitIdOf({ donViID: 102, tenDonVi: 'Sông Hậu' }, units)).toBe(102);
  expect(unitIdOf({ donViID: undefined, tenDonVi: 'Sông Hậu' }, units)).toBe(101);
  expect(unitIdOf({ donViID: undefined, tenDonVi: 'Bình Minh' }, units)).toBeUndefined();
});

test('sorts errors by count, and shows each cause’s share of all errors', () => {
  const error = (codeItem: string, soLoi: number, tenNguyenNhan: string) => ({
    codeItem,
    soLoi,
    tenNguyenNhan,
    mauLoi: '',
  });
  // The counts add up to 17, so "Máy" has 3 / 17 = 17.65%. The two sevens must keep their given
  // order.
  const errors = [error('a1', 3, 'Máy'), error('b1', 7, 'Vải'), error('b2', 7, 'Vải'), error('a2', 0, 'Máy')];
  expect(byCount(errors).map(({ codeItem }) => codeItem)).toEqual(['b1', 'b2', 'a1', 'a2']);
  expect(causesPie(errors)).toMatchObject({
    slices: [
      { name: 'Máy', value: 3, label: '17.65%' },
      { name: 'Vải', value: 14, label: '82.35%' },
    ],
  });
  // The chart keeps the order it was given, unlike `byCount`.
  expect(errorsFigure(errors)).toMatchObject({ categories: ['A1', 'B1', 'B2', 'A2'] });
});

test('groups the rarest of many errors in one slice', () => {
  // Counts run from 1 for "a" to 10 for "j"; the three rarest make the last slice, 1 + 2 + 3 = 6.
  const errors = [...'abcdefghij'].map((tenLoi, index) => ({ tenLoi, soLoi: index + 1 }));
  const namesOf = (figure: ReturnType<typeof sharesFigure>) =>
    'slices' in figure && figure.slices.map(({ name, value }) => `${name} ${value}`);
  expect(namesOf(sharesFigure(errors))).toEqual([
    ...['j 10', 'i 9', 'h 8', 'g 7', 'f 6', 'e 5', 'd 4', '3 lỗi khác 6'],
  ]);
  // Eight errors all stay: grouping a single one would save no slice.
  expect(namesOf(sharesFigure(errors.slice(0, 8)))).toHaveLength(8);
});

// A repair is in time only within the same slot, on the same day and with `trangThai` 2; each
// later row breaks one of these.
test.each([
  ['at once', 1, '2024-03-05T02:40:00Z', 2, true],
  ['an hour later', 2, '2024-03-05T03:05:00Z', 2, false],
  ['the next day at the same hour', 1, '2024-03-06T02:40:00Z', 2, false],
  ['never', undefined, undefined, 2, false],
  ['but refused', 1, '2024-03-05T02:40:00Z', 1, false],
])('an error repaired %s', (_, mocSuaID, thoiGianSua, trangThai, isInTime) => {
  const error = { tenMocLoi: '9h', mocLoiID: 1, thoiGianTao: '2024-03-05T02:10:00Z' };
  expect(isFixedInTime({ ...error, mocSuaID, thoiGianSua, trangThai })).toBe(isInTime);
});
