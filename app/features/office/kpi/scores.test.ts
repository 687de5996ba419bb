import { isOutside, isToSave, leftOut, replacedScores, rowsOf, scoresOf } from './scores';
import type { KpiManualItem } from './types';

const item = (maNS_ID: number, fields: Partial<KpiManualItem> = {}): KpiManualItem => ({
  maNS_ID,
  maNS: `QEL${maNS_ID}`,
  hoTen: `Người ${maNS_ID}`,
  tenPhongban: '',
  tenDonVi: '',
  donViID: 1,
  iD_ChucDanh: 7,
  ten_ChucDanh: '',
  nhomChucDanh: 1,
  trongSo: 30,
  diem_ThucHien: 90,
  daTinhLuong: false,
  iD_ChucDanh_DanhGia: 2,
  maNS_ID_DanhGia: 1,
  ...fields,
});

test('lists people who can still be graded first', () => {
  const rows = rowsOf([
    item(1, { nhomChucDanh: 3 }),
    item(2, { daTinhLuong: true }),
    item(3, { nhomChucDanh: 2 }),
    item(4),
  ]);
  expect(rows.map(({ maNS_ID, canEdit }) => [maNS_ID, canEdit])).toEqual([
    [3, true],
    [4, true],
    [1, false],
    [2, false],
  ]);
});

test.each([
  [undefined, false, false],
  ['', false, false],
  ['0', false, false],
  ['79', false, true],
  ['80', true, false],
  ['95.5', true, false],
  ['130', true, false],
  ['131', false, true],
])('a typed %p is saved: %p, and marked as wrong: %p', (newDiem, saved, wrong) => {
  const row = { ...rowsOf([item(1)])[0], newDiem };
  expect([isToSave(row), isOutside(row)]).toEqual([saved, wrong]);
});

test('sends scores with the grader of their rows, and names the people whose scores are left out', () => {
  const [first, second, third] = rowsOf([item(1), item(2), item(3, { maNS_ID_DanhGia: undefined })]);
  const graded = [
    { ...first, newDiem: '90' },
    { ...second, newDiem: '95.5' },
  ];
  expect(scoresOf(graded, { month: 2, year: 2026 })).toEqual({
    month: 2,
    year: 2026,
    iD_ChucDanh_DanhGia: 2,
    maNS_ID_DanhGia: 1,
    data: [
      { maNS_ID: 1, iD_ChucDanh: 7, trongSo: 30, diem_ThucHien: 90 },
      { maNS_ID: 2, iD_ChucDanh: 7, trongSo: 30, diem_ThucHien: 95.5 },
    ],
  });
  expect(leftOut([...graded, { ...third, newDiem: '140' }])).toMatch(/Người 3 \(140\)$/);
  expect(leftOut([...graded, { ...third, newDiem: '' }])).toBeUndefined();
});

test('names a score that another leader has saved meanwhile before replacing it', () => {
  const [row] = rowsOf([item(1)]);
  const named = (stored: number) =>
    replacedScores([{ ...row, newDiem: '110' }], [item(1, { diem_ThucHien: stored })]);
  expect([90, 110, 100].map(named)).toEqual([[], [], ['Người 1: 100']]);
});
