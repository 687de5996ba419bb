import {
  countsOf,
  countsSent,
  faultyShare,
  firstCheckForm,
  hasTooManyFaulty,
  isShown,
  onNewestCheck,
  rowsOf,
  secondCheckForm,
  untoldOf,
  validateMissing,
  validateParts,
  validateSpread,
} from './check';
import { daysOf, isSought } from './days';
import { cutCheck, hasFailed, spreadCheck } from './kinds';
import { type CheckedLay, type Counts, type LayCheck, layCheck } from './types';

const none = {
  ketQua_KiemTrai: undefined,
  ketQua_KiemTrai_Lan2: undefined,
  ketQua_KiemCat: undefined,
  ketQua_KiemCat_Lan2: undefined,
  chieuCaoLopVai: undefined,
  soChiTietChinh_KiemCat: undefined,
  soChiTietPhu_KiemCat: undefined,
  soBTP_Loi_KiemCat: undefined,
};
const counts = (chinh: string, phu: string, loi: string): Counts => ({
  chieuCaoLopVai: '12.5',
  soChiTietChinh_KiemCat: chinh,
  soChiTietPhu_KiemCat: phu,
  soBTP_Loi_KiemCat: loi,
});

test.each([
  // first, second: failed
  [undefined, undefined, false],
  [1, undefined, false],
  [0, undefined, true],
  [0, -1, true],
  [0, 1, false],
  [1, 0, true],
])('a check with the results %p and %p', (ketQua_KiemCat, ketQua_KiemCat_Lan2, failed) => {
  const results = { ...none, ketQua_KiemCat, ketQua_KiemCat_Lan2 };
  expect(hasFailed(cutCheck, results)).toBe(failed);
  expect(hasFailed(spreadCheck, results)).toBe(false);
});

test.each([
  ['', '', '', undefined, false],
  ['', '', '3', undefined, false],
  ['80', '20', '5', 5, false],
  ['60', '', '4', 6.67, true],
])('of %p and %p parts %p are faulty', (chinh, phu, loi, share, tooMany) => {
  expect(faultyShare(counts(chinh, phu, loi))).toBe(share);
  expect(hasTooManyFaulty(counts(chinh, phu, loi))).toBe(tooMany);
});

test('no more parts are faulty than were looked at, unless nobody has counted those', () => {
  const refused = [counts('6', '4', '30'), counts('6', '4', '10'), counts('', '', '3')].map(validateParts);
  expect(refused.map(Boolean)).toEqual([true, false, false]);
});

const [criterion] = layCheck.lstTieuChi;
const [photo] = layCheck.files;
const check = (trangThai: number, main: Partial<LayCheck['main']> = {}): LayCheck => ({
  lstTieuChi: [1, 0].map((ketQua, index) => ({
    ...criterion,
    idTieuChi: 7 + index,
    id_NhomTieuChi: 3,
    tenNhomTieuChi: 'Trải vải',
    ketQua,
    ketQuaTong: 0,
    trangThai,
  })),
  files: [
    {
      ...photo,
      id_TieuChi: 8,
      type_Action: 'ERROR',
      lanKiem: 1,
      fileUri: 'a.jpg',
      fileName: '5@3@8@ERROR@a.jpg',
    },
    {
      ...photo,
      id_TieuChi: 8,
      type_Action: 'ERROR',
      lanKiem: 2,
      fileUri: 'b.jpg',
      fileName: '5@3@8@ERROR@b.jpg',
    },
    { ...photo, id_TieuChi: 4711, type_Action: 'REPAIR', lanKiem: 2, fileUri: 'c.jpg', fileName: 'c.jpg' },
  ],
  main: { ...layCheck.main, ...none, ...main },
});

test('the first check is open until it is confirmed, the second after a failure and until it passes', () => {
  const shown = (state: number, main?: Partial<LayCheck['main']>) =>
    rowsOf(spreadCheck, 1, check(state, main))
      .map(({ tenTieuChi, isOpen }) => [tenTieuChi, isOpen])
      .filter(([title]) => String(title).startsWith('Kết quả'));
  expect(shown(1)).toEqual([['Kết quả chung', true]]);
  expect(shown(3, { ketQua_KiemTrai: 1 })).toEqual([['Kết quả chung', false]]);
  const repeated = (isOpen: boolean) => [
    ['Kết quả chung lần 2', isOpen],
    ['Kết quả chung', false],
  ];
  expect(shown(3, { ketQua_KiemTrai: 0 })).toEqual(repeated(true));
  expect(shown(3, { ketQua_KiemTrai: 0, ketQua_KiemTrai_Lan2: 0 })).toEqual(repeated(true));
  expect(shown(3, { ketQua_KiemTrai: 0, ketQua_KiemTrai_Lan2: 1 })).toEqual(repeated(false));
  expect(shown(5, { ketQua_KiemTrai: 0 })).toEqual([['Kết quả chung', false]]);
  expect(rowsOf(spreadCheck, 1, { ...check(1), lstTieuChi: [] })).toMatchObject([
    { tenTieuChi: 'Kết quả chung', ketQua: undefined, isOpen: true },
  ]);
});

test('sends a check with all photos and figures, and its overall result separately from the criteria', () => {
  const rows = rowsOf(spreadCheck, 1, check(1));
  rows[1].files.push({ id: 'n', uri: 'file:///n.jpg', name: 'n.jpg' });
  const form = firstCheckForm({
    idThuTuTrai: 5,
    rows,
    statusKiem: 'kiem_trai',
    counts: counts('', '', ''),
  });
  const names = ['5@3@8@ERROR@a.jpg', '5@3@8@ERROR@n_n.jpg'];
  expect(form.filter(([field]) => field === 'files')).toMatchObject(names.map(name => ['files', { name }]));
  const { dataPost, ...fields } = Object.fromEntries(form);
  expect(JSON.parse(dataPost as string)).toMatchObject([
    { id_TieuChi: 7, ketQua: 1, nhomTieuChi: 'Trải vải', filesDetail: [] },
    { id_TieuChi: 8, ketQua: 0, filesDetail: names.map(fileName => ({ fileName })) },
  ]);
  // A saved photo is sent back with all its fields.
  expect(JSON.parse(dataPost as string)[1].filesDetail[0]).toMatchObject(check(1).files[0]);
  expect(fields).toMatchObject({
    ketQuaTong: 0,
    id_NhomTieuChi: 3,
    chieuCaoLopVai: 12.5,
    tiLeLoi_KiemCat: 0,
  });
  expect(rowsOf(cutCheck, 3, check(3))[1].files).toHaveLength(2);

  const second = rowsOf(spreadCheck, 3, check(3, { ketQua_KiemTrai: 0, ketQua_KiemTrai_Lan2: 1 })).slice(
    0,
    1,
  );
  second[0].files.push({ id: 'n', uri: 'file:///n.jpg', name: 'n.jpg' });
  const repaired = secondCheckForm({ idThuTuTrai: 5, rows: second, statusKiem: 'xac_nhan_kiem_trai' });
  expect(repaired.slice(0, 2)).toMatchObject([
    ['files', { name: 'c.jpg' }],
    ['files', { name: expect.stringMatching(/^5@3@[1-9]{4}@REPAIR@n_n\.jpg$/) }],
  ]);
  expect(Object.fromEntries(repaired)).toMatchObject({ ketQuaTong: 1, id_NhomTieuChi: 3, ghiChu: '' });
});

test('counts that the back end writes otherwise, or not at all, are nobody else’s', () => {
  const opened = { kind: cutCheck, opened: 3 };
  const typed = { chieuCaoLopVai: '27.0', soChiTietChinh_KiemCat: '0', soBTP_Loi_KiemCat: '' };
  const own = {
    rows: [],
    head: typed,
    baseVersions: [
      { rows: [], head: {} },
      { rows: [], head: typed },
    ],
  };
  const stored = { chieuCaoLopVai: 27, soChiTietChinh_KiemCat: 0, soBTP_Loi_KiemCat: 0 };
  for (const main of [stored, {}])
    expect(onNewestCheck(own, check(3, main), opened)).toMatchObject({
      counts: { chieuCaoLopVai: '27', soChiTietChinh_KiemCat: '' },
      replaced: [],
    });
  const others = check(3, { ...stored, chieuCaoLopVai: 30 });
  expect(onNewestCheck(own, others, opened).replaced).toEqual(['Chiều cao lớp vải: 30']);
  expect(countsOf({ main: check(3).main }, typed).chieuCaoLopVai).toBe('27.0');
});

test('confirms what the inspector sees: with their own draft in it, but without a colleague’s later result', () => {
  const opened = { kind: spreadCheck, opened: 1 };
  const saved = (result: Partial<typeof criterion>): LayCheck => ({
    ...check(1, { chieuCaoLopVai: 12 }),
    lstTieuChi: [{ ...criterion, ...result }],
  });
  const versionOf = (of: LayCheck) => ({ rows: rowsOf(spreadCheck, 1, of), head: countsOf(of) });
  const base = versionOf(saved({ ketQua: undefined, ghiChu: '' }));
  const own = { ...versionOf(saved({ ketQua: 1, ghiChu: '' })), baseVersions: [base] };
  const mayConfirm = (newest: LayCheck) => isShown(own, onNewestCheck(own, newest, opened));
  expect(mayConfirm(saved({ ketQua: undefined, ghiChu: '' }))).toBe(true);
  expect(mayConfirm(saved({ ketQua: 1, ghiChu: '' }))).toBe(true);
  expect(mayConfirm(saved({ ketQua: 0, ghiChu: '' }))).toBe(false);
  expect(mayConfirm(saved({ ketQua: 1, ghiChu: 'Lệch 3 mm' }))).toBe(false);
});

test('counts of a draft that nobody tells are entered again, 0 too', () => {
  const unchecked = { lstTieuChi: [{ ...criterion, ketQua: undefined }] };
  expect(untoldOf(cutCheck, unchecked)).toEqual([]);
  const untold = untoldOf(cutCheck, check(3));
  expect(validateMissing(untold, { soChiTietChinh_KiemCat: '40', soChiTietPhu_KiemCat: '0' })).toBe(
    'Vui lòng nhập lại: BTP lỗi',
  );
  expect(validateMissing(untold, counts('40', '0', '0'))).toBe(false);
  // After saving, the counts of this check that were left empty are known, but not those of the other check.
  const sent = { soChiTietChinh_KiemCat: '40' };
  expect(untoldOf(cutCheck, check(3), countsSent(cutCheck, sent))).toEqual([]);
  expect(untoldOf(cutCheck, check(3), countsSent(spreadCheck, { chieuCaoLopVai: '12' }))).toEqual(untold);
});

test('reports everything that is missing from a spread check in one message', () => {
  const [judged] = rowsOf(spreadCheck, 1, check(1));
  const open = { ...judged, ketQua: undefined };
  const low = { ...counts('', '', ''), chieuCaoLopVai: '0' };
  expect(validateSpread([judged], counts('', '', ''))).toBe('');
  expect(validateSpread([open], counts('', '', ''))).toBe('\n- Bạn phải kiểm hết các tiêu chí');
  expect(validateSpread([open], low)).toBe('- Chiều cao lớp vải phải > 0\n- Bạn phải kiểm hết các tiêu chí');
});

test('lays stand by day, under their branch and item', () => {
  const lay = (ngayTrai: string, tenChiNhanh: string) =>
    ({ ngayTrai, tenChiNhanh, maHang: 'ĐK-2201' }) as CheckedLay;
  const days = daysOf([
    ...[lay('2026-05-12T08:00:00', 'A'), lay('2026-05-03T08:00:00', 'A')],
    ...[lay('2026-05-12T08:00:00', 'B'), lay('2026-05-12T08:00:00', 'A')],
  ]);
  expect(days.map(({ title, data }) => [title, data.map(({ heading }) => heading)])).toEqual([
    ['Ngày 03-05-2026 (1)', ['A: ĐK-2201']],
    ['Ngày 12-05-2026 (3)', ['A: ĐK-2201', undefined, 'B: ĐK-2201']],
  ]);
  const found = (search: string) => isSought(lay('', ''), search);
  expect(['', ' ', '2201 dk', 'ĐK', 'dk 2202'].map(found)).toEqual([true, true, true, true, false]);
});
