/*
 * Checks the rules behind ideas: places in the ranking, filter chips, files to upload,
 * registrations, and the queries for exchanges and reports. The functions are called directly with
 * small literal inputs, without rendering a screen.
 */
import dayjs from '@/utils/dates';

import { exchangeQuery, noFilter } from './gifts/rules';
import { reportQuery } from './golden/report';
import { chipsOf, mediaOf, photosOf, placesOf, uploadsOf } from './proposals/rules';
import { SAU_YTUONG, TRUOC_YTUONG } from './proposals/types';
import { ALL_UNITS } from './units';
import { isToConfirm, withDecision } from './uses/rules';
import type { DangKySuDungItem } from './uses/types';

const period = { from: dayjs('2026-03-01'), to: dayjs('2026-03-09') };

// The place after a tie isn't skipped: two ideas with 95 share place 1, and 90 takes place 2, not
// 3.
test('ideas with the same total share a place', () => {
  expect(placesOf([95, 95, 90, 80, 80, 70])).toEqual([1, 1, 2, 3, 3, 4]);
  expect(placesOf([0, 0])).toEqual([1, 1]);
});

// The IDs are compared as one joined text, so their order counts. A chosen unit moves chi_nhanh to
// the front, ALL_UNITS puts all in its place, and cho_duyet needs seesPending.
test.each([
  ['a worker', { seesPending: false }, 'da_duyet me chi_nhanh'],
  ['who grades', { seesPending: true }, 'da_duyet cho_duyet me chi_nhanh'],
  [
    'another unit',
    { seesPending: true, unit: { maDonVi: '02', tenDonVi: 'B' } },
    'chi_nhanh da_duyet cho_duyet me',
  ],
  ['all units', { seesPending: true, unit: ALL_UNITS }, 'all da_duyet cho_duyet me'],
])('what ideas can be narrowed to: %s', (_, who, chips) => {
  expect(
    chipsOf(who)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(chips);
});

test('stored files are sent again by their address, new ones with their group', () => {
  // The PDF has no type, so it is missing from the media but is still sent. The last file belongs
  // to neither group and comes back only among the others.
  const files = [
    { url: 'http://a/1.png', fileType: 'image/png', statusUpload: SAU_YTUONG },
    { url: 'http://a/2.mp4', fileType: 'video/mp4', statusUpload: TRUOC_YTUONG },
    { url: 'http://a/3.pdf', fileType: '', statusUpload: SAU_YTUONG },
    { url: 'http://a/4.png', fileType: 'image/png', statusUpload: 'KHAC' },
  ];
  expect(mediaOf(files, SAU_YTUONG)).toEqual({ images: [{ data: 'http://a/1.png' }], videos: [] });
  // The same photo goes into both groups, so just the group in the name tells its two uploads
  // apart.
  const taken = { id: 'x1', uri: 'blob:http://a/x', type: 'image/jpeg' };
  const names = uploadsOf({
    after: [...photosOf(files, SAU_YTUONG), taken],
    before: [...photosOf(files, TRUOC_YTUONG), taken],
    others: photosOf(files),
  }).map(({ name }) => name);
  expect(names).toEqual([
    ...['http://a/1.png', 'http://a/3.pdf', 'x1_SAU_YTUONG.jpeg'],
    ...['http://a/2.mp4', 'x1_TRUOC_YTUONG.jpeg', 'http://a/4.png'],
  ]);
});

/**
 * Builds a row with only the fields that the tests need; the cast covers for the rest.
 */
const use = (id: number, changed: Partial<DangKySuDungItem> = {}) =>
  ({ id_ytuong_dangkysudung: id, isDuyet: false, ...changed }) as DangKySuDungItem;

// Row 1 is confirmed here and moves behind row 2, which is still pending, but stays ahead of row
// 3, which was confirmed before. The time of the decision ends up in ngayDuyet.
test('lists confirmed entries after pending ones', () => {
  const rows = [use(1), use(2), use(3, { isDuyet: true })];
  const decided = withDecision(rows, { id_YTuong_DangKySuDung: 1, isDuyet: true, updatedDuyet_at: 'now' });
  expect(decided.map(row => row.id_ytuong_dangkysudung)).toEqual([2, 1, 3]);
  expect(decided[1].ngayDuyet).toBe('now');
});

// maDonVi_NguoiTao is '01' in every case. Under me the other unit has to equal it, under chi_nhanh
// '02' passes too, and without the right even equal units don't help.
test.each([
  ['of the same unit', 'me', '01', true, true],
  ['of another unit', 'me', '02', true, false],
  ['of another unit, seen by the unit', 'chi_nhanh', '02', true, true],
  ['without the right', 'chi_nhanh', '01', false, false],
])('a registration can be confirmed: %s', (_, type, maDonVi_NguoiDK, mayConfirm, can) => {
  const asked = use(1, { maDonVi_NguoiDK, maDonVi_NguoiTao: '01' });
  expect(isToConfirm(asked, type, mayConfirm)).toBe(can);
  // Once confirmed, an entry can't be confirmed again, whatever the case allowed before.
  expect(isToConfirm({ ...asked, isDuyet: true }, type, mayConfirm)).toBe(false);
});

test('exchanges are looked for in the own branch, by administrators everywhere', () => {
  const anyTime = { dateFrom: '', dateTo: '' };
  const own = { type: 'chi_nhanh', maNS: '', maChiNhanh: '01', ...anyTime };
  // An undefined filter isn't the same as noFilter: the first keeps even an administrator to the
  // own branch, the second opens all of them.
  expect(exchangeQuery(undefined, '01', true)).toEqual(own);
  expect(exchangeQuery(noFilter, '01', true)).toEqual({ ...own, type: 'all', maChiNhanh: '' });
  const other = { donvi: { maDonVi: '02', tenDonVi: 'B' }, maNS: ' QEL1 ', period };
  const found = { type: 'all', maNS: 'QEL1', dateFrom: '2026-03-01', dateTo: '2026-03-09' };
  // The unit '02' of the filter holds for an administrator; for others the own '01' takes its
  // place. The spaces around the staff code are cut.
  expect(exchangeQuery(other, '01', true)).toEqual({ ...found, maChiNhanh: '02' });
  expect(exchangeQuery(other, '01', false)).toEqual({ ...found, maChiNhanh: '01' });
});

test('the report on golden ideas is about all the time there is, or a range', () => {
  expect(reportQuery(period, '02', ' a@b.vn , c@d.vn ')).toEqual({
    maChiNhanh: '02',
    from: '2026-03-01',
    to: '2026-03-09',
    toMail: 'a@b.vn,c@d.vn',
    dateRange: '01/03/2026  ->  09/03/2026',
  });
  // Without a period the range reads all, yet both dates are still filled, with today.
  const today = dayjs().format('YYYY-MM-DD');
  expect(reportQuery(undefined, undefined, 'a@b.vn')).toMatchObject({
    dateRange: 'all',
    from: today,
    to: today,
  });
});
