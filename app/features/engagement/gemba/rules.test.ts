/*
 * Checks the pure rules for findings: grouping and searching them, ticking a handler's steps,
 * lateness, and who may create which kind. The grouping and search tests share one small list of
 * findings, which `texts` reduces to creator IDs and contents so that expectations stay readable.
 */
import { mayCreate } from './permissions';
import { byLatest, searched, stepped, wasLate } from './rules';
import { finding, type GembaItem, handler } from './types';

/**
 * Clears both optional dates, so a test that needs a deadline must set it itself, as the one for
 * lateness does.
 */
const found = (maNS_ID: number, thoiGian_Tao: string, noiDung = ''): GembaItem => ({
  ...finding,
  ngayKiemTra: undefined,
  hanXuLy: undefined,
  thoiGian_Tao,
  noiDung,
  donViID: 7,
  nguoiTao: { maNS_ID, hoTen: `Người ${maNS_ID}`, tenChucVu: '' },
});
/**
 * The times are compared as strings, which works here because the hours are padded to two digits:
 * '10:00' sorts after '09:00'.
 */
const week = [found(1, '08:00', 'Kéo rơi'), found(2, '09:00', 'Đèn mờ'), found(1, '10:00', 'Sàn ướt')];
const texts = (groups: ReturnType<typeof byLatest>) =>
  groups.map(({ nguoiTao, data }) => [nguoiTao.maNS_ID, ...data.map(({ noiDung }) => noiDung)]);

test('lists the person with the latest finding first, with all their findings', () => {
  expect(texts(byLatest(week))).toEqual([
    [1, 'Kéo rơi', 'Sàn ướt'],
    [2, 'Đèn mờ'],
  ]);
});

// 'den' finds 'Đèn mờ' despite the accents, 'nguoi 1' matches the creator's name and so keeps both
// of that person's findings, and a blank search keeps every group.
test.each([
  ['den', [[2, 'Đèn mờ']]],
  ['nguoi 1', [[1, 'Kéo rơi', 'Sàn ướt']]],
  [
    '  ',
    [
      [1, 'Kéo rơi', 'Sàn ướt'],
      [2, 'Đèn mờ'],
    ],
  ],
])('a search for "%s"', (search, expected) => {
  expect(texts(searched(byLatest(week), search, []))).toEqual(expected);
});

// Both states are in the order accepted, done. Only the first two cases change both: withdrawing
// acceptance also clears done, and setting done also sets accepted.
test.each([
  [[true, true], 'accept', false, [false, false]],
  [[false, false], 'done', true, [true, true]],
  [[true, true], 'done', false, [true, false]],
  [[false, false], 'accept', true, [true, false]],
] as const)('%s after "%s" was set to %s', ([trangThaiXacNhan, trangThaiXuLy], step, status, expected) => {
  const next = stepped({ ...handler, trangThaiXacNhan, trangThaiXuLy }, step, status);
  expect([next.trangThaiXacNhan, next.trangThaiXuLy]).toEqual(expected);
});

// The first case is one minute past the deadline. Without a deadline or a time of handling,
// nothing counts as late.
test.each([
  ['2026-05-04T17:00:00Z', '2026-05-04T17:01:00Z', true],
  ['2026-05-04T17:00:00Z', '2026-05-04T16:00:00Z', false],
  ['2026-05-04T17:00:00Z', undefined, false],
  [undefined, '2026-05-04T17:01:00Z', false],
])('due %s, handled %s: late is %s', (hanXuLy, thoiGianXuLy, late) => {
  const entry = { vanDe: { ...found(1, ''), hanXuLy }, thoiGianXuLy, trangThaiXuLy: true };
  expect(wasLate(entry)).toBe(late);
});

test.each([
  [1, { laLanhDao: true }, '', true],
  [2, { laLanhDao: true }, '', false],
  [3, { isNhanVien: true }, '', true],
  [1, { tenDangNhap: 'qel1' }, 'qel1', true],
  [1, {}, '', false],
  [1, { tenDangNhap: '' }, '', false],
] as const)('kind %s, %s, setting "%s": may create is %s', (kind, user, login, may) => {
  expect(mayCreate(kind, user, login)).toBe(may);
});
