import { refuseRow, resultForm, rowsOf } from './results';
import { type CheckResults, checkResults } from './types';

const [criterion] = checkResults.results;
const [photo] = checkResults.files;
const results: CheckResults = {
  ...checkResults,
  results: [1, 0, 2, undefined].map((ketQua, place) => ({ ...criterion, id_TieuChi: place + 1, ketQua })),
  files: [
    {
      ...photo,
      id: 'a',
      id_TieuChi: 2,
      type_Action: 'REPAIR',
      fileUri: 'uploads/a.jpg',
      fileName: '7@2@REPAIR@a.jpg',
    },
  ],
  selectedNhanSuLoi: [{ id_TieuChi: 2, maNS_ID: 411, maNS: 'QEL000411', hoTen: 'Ngân' }],
};
const team = { idLoaiKiem: 2, donViID: 101, phongBanId: 45, maHang: 'AK-2201' };

test('a check goes up with what has a result, stored photos under their names and new ones under theirs', () => {
  const rows = rowsOf(results);
  rows[1].files.push({ id: 'b', uri: 'file:///b.jpg', name: 'b.jpg' });
  rows[3].ghiChu = 'Chưa xem';
  expect(rows.map(row => Boolean(refuseRow(row)))).toEqual([false, false, false, true]);

  const form = resultForm({ ...team, ngayKiemTra: '2026-05-04' }, 7, rows);
  expect(form.map(([name]) => name).slice(0, 4)).toEqual(['files', 'files', 'dataPost', 'donViID']);
  const { dataPost, files: _, ...fields } = Object.fromEntries(form);
  expect(fields).toMatchObject({ id_KiemTra: 7, ketQua_phanTram: 50, id_MaHang: 0, maDonVi: '' });
  const posted = JSON.parse(dataPost as string);
  expect(posted.map((row: { id_TieuChi: number }) => row.id_TieuChi)).toEqual([1, 2]);
  expect(posted[0].nhanVienSelected.ID).toBe(-1);
  expect(posted[1]).toMatchObject({
    filesDetail: [{ fileName: '7@2@ERROR@b_b.jpg' }, { fileName: '7@2@REPAIR@a.jpg' }],
    nhanVienSelected: { ID: 411, TenDanhMuc: 'QEL000411 - Ngân' },
  });
});
