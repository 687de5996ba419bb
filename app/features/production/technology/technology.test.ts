/*
 * Tests the plain functions behind the screens: turning a reply into rows, validating them,
 * building the form to send, and sorting or grouping teams and videos. The check tests share one
 * reply, from which `rowsOf` makes new rows and new photo lists each time, so a test can change
 * its rows without affecting the next.
 */
import { sewingTeams } from '../../../../devserver/company';
import { resultForm, rowsOf, validateRow } from './results';
import { DM_DonVi_PhongBan, Select_DM_DonVi, Select_DM_PhongBan } from './teams';
import { type CheckedTeam, type CheckResults, checkResults, IMPROVEMENTS, OPERATIONS } from './types';
import { videosTTN } from './videos';

/**
 * The response templates hold one example element per list, which serves as the base of the
 * records below.
 */
const [criterion] = checkResults.results;
const [photo] = checkResults.files;
/**
 * Criteria 1 to 4 get the results 1, 0, 2 and undefined. Only 1 and 0 count as judged. The saved
 * photo and the person at fault both belong to criterion 2.
 */
const results: CheckResults = {
  ...checkResults,
  results: [1, 0, 2, undefined].map((ketQua, index) => ({ ...criterion, id_TieuChi: index + 1, ketQua })),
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
const team: CheckedTeam = { idLoaiKiem: OPERATIONS, donViID: 101, phongBanId: 45, maHang: 'AK-2201' };

test('sends the criteria that have a result, with the names of saved and new photos', () => {
  const rows = rowsOf(results, OPERATIONS);
  rows[1].files.push({ id: 'b', uri: 'file:///b.jpg', name: 'b.jpg' });
  rows[3].ghiChu = 'Chưa xem';
  // Criterion 3 has no valid result either, but passes because nothing else was entered. Criterion
  // 4 has a note, so it is refused.
  expect(rows.map(row => Boolean(validateRow(row)))).toEqual([false, false, false, true]);

  const form = resultForm({ ...team, ngayKiemTra: '2026-05-04' }, 7, rows);
  // The order is checked on the pairs, as `Object.fromEntries` below keeps only the last of the
  // two `files` entries.
  expect(form.map(([name]) => name).slice(0, 4)).toEqual(['files', 'files', 'dataPost', 'donViID']);
  const { dataPost, files: _, ...fields } = Object.fromEntries(form);
  // One of the two judged criteria passed, which gives 50 percent. The team has no `id_MaHang` or
  // `maDonVi`, so they become 0 and an empty string.
  expect(fields).toMatchObject({ id_KiemTra: 7, ketQua_phanTram: 50, id_MaHang: 0, maDonVi: '' });
  const posted = JSON.parse(dataPost as string);
  expect(posted.map((row: { id_TieuChi: number }) => row.id_TieuChi)).toEqual([1, 2]);
  // A criterion without a person at fault is sent with the ID -1.
  expect(posted[0].nhanVienSelected.ID).toBe(-1);
  // The new photo's name is made of check 7, criterion 2, its set, its ID and its file name. The
  // saved photo keeps its name, and faults come before repairs.
  expect(posted[1]).toMatchObject({
    filesDetail: [{ fileName: '7@2@ERROR@b_b.jpg' }, { fileName: '7@2@REPAIR@a.jpg' }],
    nhanVienSelected: { ID: 411, TenDanhMuc: 'QEL000411 - Ngân' },
  });
});

test('a criterion without a result is named in a few words, however long it is', () => {
  const [row] = rowsOf(results, OPERATIONS);
  const refused = (tenTieuChi: string) =>
    validateRow({ ...row, tenTieuChi, ketQua: undefined, ghiChu: 'Chưa xem' });
  // Only the first line is used. It is short enough to stay whole, colon included.
  expect(refused('Cắt chỉ hai đầu:\n- đầu đường may')).toBe('Chưa chọn kết quả: Cắt chỉ hai đầu:');
  // The first 45 characters end in "chuyền, ", and the trailing comma and space are dropped before
  // the ellipsis.
  expect(refused('Họp triển khai mã hàng trước khi rải chuyền, có đủ tổ trưởng')).toBe(
    'Chưa chọn kết quả: Họp triển khai mã hàng trước khi rải chuyền…',
  );
});

test('names the photos of an improvement by its criterion alone', () => {
  const rows = rowsOf(results, IMPROVEMENTS);
  // For this kind, `rowsOf` ignores `type_Action`, so even a photo marked REPAIR lands in `files`.
  expect(rows[1].files.map(({ name }) => name)).toEqual(['7@2@REPAIR@a.jpg']);
  rows[1].files.push({ id: 'b', uri: 'file:///b.jpg', name: 'b.jpg' });
  const form = resultForm({ ...team, idLoaiKiem: IMPROVEMENTS }, 7, rows);
  expect(form.filter(([name]) => name === 'files').map(([, file]) => file)).toMatchObject([
    { name: '7@2@REPAIR@a.jpg' },
    { name: '7@2@b_b.jpg' },
  ]);
});

test('branches stand once, and teams in the order of their numbers', () => {
  const [row] = DM_DonVi_PhongBan;
  const teams = ['10', '02', '01'].map((tenBoPhan, index) => ({ ...row, tenBoPhan, phongBanID: index }));
  const other = { ...row, donViID: row.donViID + 1, tenDonVi: 'Đại Lộc - CN' };
  // Branch 7 comes first here, and three teams share one branch, so the result has to be both
  // sorted and free of repeats.
  const all = [{ ...other, tenDonVi: 'Ea Kar - CN', donViID: 7 }, ...teams, other];
  expect(Select_DM_PhongBan(row.donViID, all).map(({ tenBoPhan }) => tenBoPhan)).toEqual(['01', '02', '10']);
  // Vietnamese order puts Đ before E, so "Đại Lộc" precedes "Ea Kar".
  expect(Select_DM_DonVi(all).map(({ donViID }) => donViID)).toEqual([other.donViID, 7, row.donViID]);
});

test('the demo settings name the teams that the mock back end has', () =>
  expect(DM_DonVi_PhongBan).toMatchObject(
    sewingTeams.map(({ phongBanID, tenPhongBan, tenDonVi, maDonVi, donViID }) => ({
      phongBanID,
      tenPhongBan,
      tenDonVi,
      maDonVi,
      donViID,
    })),
  ));

test('videos stand under their cluster, also when others lie between them', () => {
  const video = { id_CongDoan: 1, tenCongDoan: '', duongDan_File: '' };
  // The two equal names are separated by another cluster. Groups keep the order in which their
  // names first appear, and a comma doesn't split a name.
  const clusters = videosTTN(['Cổ, mũ', 'Cạp', 'Cổ, mũ'].map(tenCum => ({ ...video, tenCum })));
  expect(clusters.map(({ tenCum, data }) => [tenCum, data.length])).toEqual([
    ['Cổ, mũ', 2],
    ['Cạp', 1],
  ]);
});
