import { rebaseCriteria } from '@/components/criteria/rebase';
import dayjs from '@/utils/dates';

import { auditIn, daysOf } from './days';
import { filesOf } from './fixing';
import { audits as feature } from './index';
import { asRead, auditToSend, filledIn, idOf, judged, resultOf, rowsOf, validateRow } from './rows';
import { criterion, employee, FAULT, FIXED, type StoredAudit, storedAudit } from './types';

const points = (diemCaoNhat: number, diemThucHien: number, khongDat = false, diemChuan?: number) => ({
  diemCaoNhat,
  diemThucHien,
  khongDat,
  diemChuan,
});
const [image] = storedAudit.images;
const audit: StoredAudit = {
  ...storedAudit,
  employees: [],
  criteria: [
    { ...criterion, ...points(10, 10, false, 10), tieuChiID: 1, hanKhacPhuc: '' },
    { ...criterion, ...points(5, 4, true, 5), tieuChiID: 2 },
    { ...criterion, ...points(5, 5), tieuChiID: 3 },
  ],
  images: [{ ...image, idFile: 7, tieuChiID: 2, loaiFile: FIXED, tenFile: 'a.jpg' }],
  locations: [{ id: 45, tieuChiID: 2 }],
};

test.each([
  [[], '0.00%', '0 / 0'],
  [[points(0, 0)], '0.00%', '1 / 1'],
  [[points(10, 10), points(10, 10, true)], '50.00%', '1 / 2'],
  [[points(5, 5), points(10, 10)], '100.00%', '2 / 2'],
])('the result of %j', (rows, rate, counts) => expect(resultOf(rows)).toEqual({ rate, counts }));

test('updates the points when a criterion fails, and removes its locations and deadline when it passes again', () => {
  const [first, second] = rowsOf(audit);
  expect(second.diemTru).toBe('1');
  expect(judged(first, true)).toEqual({ khongDat: true, diemTru: '' });
  expect(judged(first, true, 0)).toEqual({ khongDat: true, diemTru: '10' });
  expect(judged(second, false)).toEqual({
    khongDat: false,
    diemTru: '',
    diemThucHien: 5,
    locations: [],
    hanKhacPhuc: '',
  });
  // Converted to what the back end returns.
  const typed = ['0', '27.0', '2,5'].map(diemTru => asRead({ ...second, diemTru }).diemTru);
  expect(typed).toEqual(['', '27', '2.5']);
  const refuses = (diemTru: string, khongDat = true) =>
    Boolean(validateRow({ ...second, diemTru, khongDat }));
  expect([refuses('5'), refuses('5.5'), refuses(''), refuses('9', false)]).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test('keeps a colleague’s changes to a criterion when it is approved', () => {
  const begun = rowsOf(audit);
  const [, failed] = begun;
  const person = (maNS_ID: number) => ({ ...employee, maNS_ID });
  const own = { ...failed, pheDuyet: true, employees: [person(7)] };
  const newest = { ...failed, ghiChu: 'Đã dọn', diemTru: '3', locations: [], employees: [person(8)] };
  const options = { idOf, titleOf: idOf, ...filledIn };
  const known = [{ rows: begun }];
  expect(rebaseCriteria({ rows: [own], baseVersions: known }, [newest], options)).toEqual({
    rows: [{ ...newest, pheDuyet: true, employees: [person(8), person(7)] }],
    replaced: [],
  });
  expect(
    rebaseCriteria({ rows: [{ ...failed, diemTru: '2' }], baseVersions: known }, [newest], options).replaced,
  ).toEqual(['2: Không đạt, trừ 3 điểm']);

  // What is shown goes out, also where it is set to failed and back.
  const some = { ...begun[0], diemThucHien: 8 };
  const failed8 = { ...some, ...judged(some, true) };
  const back = { ...failed8, ...judged(failed8, false) };
  expect(rebaseCriteria({ rows: [back], baseVersions: [{ rows: [some] }] }, [some], options)).toEqual({
    rows: [{ ...some, diemThucHien: 10 }],
    replaced: [],
  });
});

test('sends an audit with the values in its fields, and photos with their position among all', async () => {
  const rows = rowsOf(audit);
  rows[1] = {
    ...rows[1],
    diemTru: '2,5',
    ghiChu: ' Bừa bộn ',
    localImages: [{ id: 'new', uri: 'file:///b.jpg', loaiFile: FAULT }],
  };
  const about = { id: undefined, boTieuChiID: 21, donViID: 101, ngay: '04/05/2026' };
  const sent = await auditToSend(about, rows, [rows[1]], async uri => `data of ${uri}`);
  expect(sent).toMatchObject({ ...about, id: null });
  expect(sent.tieuChi).toEqual([
    expect.objectContaining({
      tieuChiID: 2,
      khongDat: true,
      diemTru: 2.5,
      ghiChu: 'Bừa bộn',
      edited: true,
      images: [{ index: 1, loaiFile: FAULT, base64: 'data of file:///b.jpg' }],
      locations: [{ id: 45, diemTru: 2.5 }],
    }),
  ]);
});

test('an audit belongs to its day in Vietnam, whatever the hour', () => {
  const [from, to] = ['2026-01-25', '2026-02-05'].map(day => dayjs(day));
  const days = daysOf({ from, to });
  expect(days.map(day => day.format('DD/MM'))).toHaveLength(12);
  const audits = [{ idKiemTra: 1, donViID: 101, ngayKiemTra: '2026-01-27T01:00:00Z', xepLoai: 'B' }];
  const unit = { donViID: 101, tenTat: '' };
  expect(days.filter(day => auditIn(audits, unit, day)).map(day => day.format('DD/MM'))).toEqual(['27/01']);
  expect(daysOf({ from, to: from })).toHaveLength(1);
});

test('an audit is the same record before and after it is saved', () => {
  const cell = { donViID: 101, tenTat: 'BM', ngayKiemTra: dayjs('2026-01-27').valueOf() };
  const saved = { ...cell, idKiemTra: 1, ngayKiemTra: '2026-01-27T01:00:00Z', xepLoai: 'B' };
  const recordOf = feature.records!.Audit5SDetail!;
  expect(recordOf({ type: 0, audit: saved })).toEqual(recordOf({ type: 0, audit: cell }));
});

test('treats unreadable photos of an error as none', () => {
  const photo = { ID_File: 3, Ten_File: 'a.jpg' };
  const read = (files: string) => filesOf({ files });
  expect([JSON.stringify([photo]), '', 'null', '{', '[1]'].map(read)).toEqual([[photo], [], [], [], []]);
});
