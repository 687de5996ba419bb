import { checkGrade } from '@/components/criteria/grade';
import { coerceTo } from '@/services/response/responseAs';

import type { CheckedItem, CheckedUnit } from '../types';
import { chosen, itemsOf, newCheck, noChoices, refusals, teamsOf } from './choices';
import { monthsOf } from './months';
import { headOf, onNewestCheck, resultForm, rowsOf, solvedBy, validateCount } from './results';
import { type CheckResults, checkResults } from './types';

test.each([
  [91, 'A'],
  [90, 'B'],
  [86, 'B'],
  [85.5, ''],
  [85, 'C'],
  [75, 'C'],
  [74, 'D'],
  ['65', 'D'],
  [64, 'E'],
  [0, 'E'],
  [undefined, ''],
])('a result of %s is worth "%s"', (result, letter) => expect(checkGrade(result).letter).toBe(letter));

test('the latest month comes first, in each the branches before the others', () => {
  const row = (thangKiemTra: string, donViID: number) => ({ thangKiemTra, donViID, tenDonVi: '', tongSo: 1 });
  const months = monthsOf([
    row('12/2024', 65),
    row('12/2024', 101),
    row('01/2025', 999),
    row('01/2025', 102),
  ]);
  expect(months.map(({ title, data }) => [title, ...data.map(({ donViID }) => donViID)])).toEqual([
    ['Tháng 01/2025', 102, 999],
    ['Tháng 12/2024', 101, 65],
  ]);
});

const item = (maHang: string, donViID: number, soLuong = 500, trangThai_MaHang = 0): CheckedItem => ({
  maHang,
  id_MaHang: 7,
  donViID,
  soLuong,
  trangThai_MaHang,
  message: undefined,
});
const team = (phongBanID: number, donViID_Cha: number, tenBoPhan: string) => ({
  phongBanID,
  donViID_Cha,
  tenBoPhan,
  message: undefined,
});
const unit: CheckedUnit = {
  donViID: 1101,
  donViID_Cha: 101,
  maDonVi: '01',
  tenDonVi: 'Xưởng may Bình Minh',
  message: undefined,
  phongban: [team(45, 101, 'Chuyền may 5'), team(41, 101, 'Chuyền may 1')],
};
const other: CheckedUnit = { ...unit, donViID: 1102, donViID_Cha: 102, phongban: [team(41, 102, 'Khác')] };

test('offers the options of the current choice, and clears the choices after it', () => {
  const items = [
    item('A', 101),
    item('B', 102),
    item('C', 101, 20_000),
    item('D', 101, 20_000, 1),
    item('E', 101, 19_999),
  ];
  const ofUnit = chosen.unit(noChoices, unit);
  expect(itemsOf(ofUnit, items).map(({ maHang }) => maHang)).toEqual(['A', 'C', 'D', 'E']);
  const ofItem = chosen.item(ofUnit, items[0]);
  const teams = teamsOf([unit, other], items[0], [{ phongBanID_NSTL: 45 }, { phongBanID_NSTL: 41 }]);
  expect(teams).toEqual(unit.phongban);

  const all = {
    ...chosen.team(ofItem, teams[0]),
    mark: { id_MocGio: 3, ten_MocGio: '10:00', isSelected: true, message: undefined },
  };
  expect(newCheck(all)).toMatchObject({
    idLoaiKiem: 3,
    isAdd: true,
    toMay: 'Chuyền may 5',
    phongBanId: 45,
    id_MocGio: 3,
    maHang: 'A',
    id_MaHang: 7,
    donViID: 101,
    donViID_Cha: 101,
  });
  expect(refusals(all, false).some(([refused]) => refused)).toBe(false);
  // Head office doesn't check small orders.
  const forOffice = chosen.for(all, 'VPCT');
  expect(forOffice).toMatchObject({ unit, item: undefined, team: undefined, mark: undefined });
  expect(itemsOf(forOffice, items).map(({ maHang }) => maHang)).toEqual(['C']);
});

const [criterion] = checkResults.results;
const [photo] = checkResults.files;
const loaded: CheckResults = {
  ...checkResults,
  results: [1, 0, -1].map((ketQua, index) => ({
    ...criterion,
    ketQua,
    id_TieuChi: index + 1,
    id_Detail: 20 + index,
    dataGiaiPhap: [],
  })),
  files: [
    {
      ...photo,
      id: 'a',
      id_Detail: 21,
      type_Action: 'REPAIR',
      fileUri: 'uploads/a.jpg',
      fileName: '7@2@REPAIR@a.jpg',
    },
  ],
  selectedNhanSuLoi: [],
  dataEndLine_AQL: {
    ...checkResults.dataEndLine_AQL,
    so_SanPhamMau: 13,
    so_sanPhamLoi_ThucTe: 0,
    sl_Endline: 40,
  },
};

test.each([
  ['', 'Chưa nhập số sản phẩm lỗi'],
  ['-1', 'Chưa nhập số sản phẩm lỗi'],
  ['0', false],
  ['13', false],
  ['14', 'Số sản phẩm lỗi không được vượt quá số mẫu, tối đa là: 13'],
])('a count of "%s"', (so_sanPhamLoi_ThucTe, refusal) =>
  expect(validateCount({ so_sanPhamLoi_ThucTe }, loaded)).toBe(refusal),
);

test('sends all rows of a new check, but only the changed rows of a saved one, with all their photos', () => {
  const rows = rowsOf(loaded);
  const changed = {
    ...rows[1],
    ...solvedBy([{ id_NguyenNhan: 1, nguyenNhan: 'Máy', id_GiaiPhap: 4, giaiPhap: 'Thay kim' }]),
    files: [{ id: 'b', uri: 'file:///b.jpg', name: 'b.jpg' }],
  };
  const filled = { rows: [rows[0], changed, rows[2]], changed: [changed], head: headOf(loaded), loaded };
  const posted = (id?: number) => {
    const fields = Object.fromEntries(resultForm({ maHang: 'AK' }, { ...filled, id }));
    return { ...fields, dataPost: JSON.parse(fields.dataPost as string) };
  };
  expect(posted().dataPost.map(({ ketQua }: { ketQua: number }) => ketQua)).toEqual([1, 0, -1]);
  expect(posted(7)).toMatchObject({
    id_KiemTra: 7,
    ketQua_phanTram: 50,
    so_sp_mau: 13,
    so_sanPhamLoi_ThucTe: '0',
    id_MaHang: 0,
    dataPost: [
      {
        id_Detail: 21,
        nguyenNhan: 'Máy',
        giaiPhap: 'Thay kim',
        nhanVienSelected: { ID: -1 },
        isChangeStatus: false,
        isChangeFiles: true,
        isChangeFilesKhacPhuc: false,
        filesDetail: [{ fileName: '7@2@ERROR@b_b.jpg' }, { fileName: '7@2@REPAIR@a.jpg' }],
      },
    ],
  });
});

test('sends codes and saved photos back unchanged, and each photo also as a file of the same name', () => {
  const stored = { id: 12, id_Detail: 21, id_TieuChi: 2, type_Action: 'ERROR', lanKiem: 1, fileUri: 'a.jpg' };
  const file = { ...stored, fileName: `7@2@ERROR@${'a'.repeat(90)}.jpg`, mime: null, size: null };
  const nameless = ['b', 'c'].map(name => ({
    id_Detail: 21,
    type_Action: 'REPAIR',
    fileUri: `uploads/${name}.jpg`,
  }));
  const reply = coerceTo(checkResults, {
    ...loaded,
    results: ['L01', '007', null].map((maLoi, index) => ({ ...loaded.results[index], maLoi })),
    files: [file, ...nameless],
  });
  const rows = rowsOf(reply);
  const fields = resultForm({}, { id: 7, rows, changed: rows, head: headOf(reply), loaded: reply });
  const posted = JSON.parse(Object.fromEntries(fields).dataPost as string);
  expect(posted.map(({ maLoi }: { maLoi: unknown }) => maLoi)).toEqual(['L01', '007', 0]);
  expect(posted[1].filesDetail[0]).toEqual({ fileType: 'image', ...file });
  expect(posted[1].filesDetail.map(({ fileName }: { fileName: string }) => fileName)).toEqual([
    file.fileName,
    '7@2@REPAIR@b.jpg',
    '7@2@REPAIR@c.jpg',
  ]);
  expect(new Set(rows[1].files_KhacPhuc.map(({ id }) => id)).size).toBe(2);
  expect(fields[0]).toEqual([
    'files',
    { uri: 'a.jpg', name: file.fileName, type: 'image/jpeg', mayBeLost: true },
  ]);
});

test('merges colleagues’ changes into a check, and names those that it replaces', () => {
  const begun = loaded;
  const [first, second, third] = rowsOf(begun);
  const taken = { id: 'b', uri: 'file:///b.jpg', name: 'b.jpg' };
  const own = {
    id: 7,
    rows: [{ ...first, ghiChu: 'Của tôi' }, { ...second, ketQua: 1, files_KhacPhuc: [taken] }, third],
    changed: [],
    head: { so_sanPhamLoi_ThucTe: '2' },
    loaded: begun,
  };
  const colleagues = [{ ghiChu: 'Của Lan', ketQua: 0 }, { ghiChu: 'Lệch túi' }, { ketQua: 1 }];
  const newest: CheckResults = {
    ...begun,
    results: begun.results.map((result, index) => ({ ...result, ...colleagues[index] })),
    files: [
      ...begun.files,
      { ...begun.files[0], id: 'c', fileName: '7@2@REPAIR@c.jpg', fileUri: 'uploads/c.jpg' },
    ],
  };
  const known = [{ rows: rowsOf(begun), head: headOf(begun) }];
  const { filled, replaced } = onNewestCheck(own, known, newest);
  expect(filled.rows.map(({ ketQua, ghiChu }) => [ketQua, ghiChu])).toEqual([
    [0, 'Của tôi'],
    [1, 'Lệch túi'],
    [1, ''],
  ]);
  // The stored photo was taken out, a colleague's is new.
  expect(filled.rows[1].files_KhacPhuc.map(({ id }) => id)).toEqual(['c', 'b']);
  expect(filled.changed).toHaveLength(2);
  expect(filled.head).toEqual(own.head);
  expect(replaced).toEqual([': Ghi chú "Của Lan"']);

  // The user's photo was saved by a request that got no response: it isn't added twice.
  const stored = { ...newest.files[1], id: '31', fileName: '7@2@REPAIR@b_b.jpg' };
  const again = onNewestCheck(own, known, { ...begun, files: [stored] }).filled;
  expect(again.rows[1].files_KhacPhuc.map(({ id }) => id)).toEqual(['31']);
  // A note from such a request isn't a colleague's change either: the user can undo it without a question.
  const lost = { ...begun, results: begun.results.map(result => ({ ...result, ghiChu: 'Của tôi' })) };
  const right = onNewestCheck({ ...own, rows: rowsOf(begun) }, [...known, own], lost);
  expect([right.filled.rows[0].ghiChu, right.replaced]).toEqual(['', []]);
});
