import dayjs from '@/utils/dates';

import { type CheckForm, checkOf, inUse, validateCheck } from './newCheck';
import { cardsOf, photosOf, resultsOf, rowsOf } from './results';
import { checkRows, checks } from './types';

const viTri = { id_ViTri: 4, viTri_ThongTin: 'Tầng 1' };
const device = (id_ThietBi: number, tinhTrang: number) => ({ id_ThietBi, ten_ThietBi: 'Vòi', tinhTrang });
const form: CheckForm = {
  donVi: { donViID: 1, tenDonVi: 'Bình Minh' },
  phongBan: { phongBanID: 2, tenPhongBan: 'Tổ cắt' },
  nhanSu: { maNS_ID: 3, maNS: 'QEL3', hoTen: 'Hà', tenChucVu: '' },
  ten: ' Sáng ',
  viTri,
  lan: { id: 2, lan: 'Lần 2' },
  luc: dayjs('2025-03-05T09:30:00+07:00'),
};

test('rejects a new check with the first missing field', () => {
  const steps = [
    validateCheck({ ten: '', luc: form.luc }),
    validateCheck({ ...form, ten: ' ' }),
    validateCheck({ ...form, viTri: undefined }),
    validateCheck({ ...form, lan: undefined }),
    validateCheck(form),
  ];
  expect(steps).toEqual([
    'Vui lòng chọn chi nhánh',
    'Vui lòng nhập tiêu đề',
    'Vui lòng chọn vị trí kiểm tra',
    'Vui lòng chọn kiểm tra lần thứ bao nhiêu/ ngày',
    undefined,
  ]);
  expect(checkOf(form, inUse([device(1, 0), device(2, 1)]))).toEqual({
    id_ViTri: 4,
    tenKiemTra: ' Sáng ',
    thoiGianKiemTra: '2025-03-05 09:30:00',
    maNS_KT: 3,
    lanKiemTra: 2,
    title: 'Kiểm tra vệ sinh 5S:  Sáng ',
    message: 'Bình Minh:\nKiểm tra Tầng 1\nLần 2 2025-03-05',
    items: [{ ID_ThietBi: 2, KetQua: 0, GhiChu: null }],
  });
});

test('uploads only new photos, and clears the fault of a device that passes after all', () => {
  const photos = [{ id: 'a', uri: 'file:a.jpg' }];
  const [open, passed, stored] = rowsOf(
    [0, 0, 2].map((ketQua, index) => ({ ...checkRows[0], ketQua, id_KiemTra_ChiTiet: index })),
  );
  const rows = [
    { ...open, ketQua: 2, ghiChu: ' gãy ', photos },
    { ...passed, ketQua: 1, ghiChu: 'gãy', photos },
    { ...stored, photos },
  ];
  expect(resultsOf(rows)).toEqual([
    { id_KiemTra_ChiTiet: 0, ketQua: 2, ghiChu: 'gãy' },
    { id_KiemTra_ChiTiet: 1, ketQua: 1, ghiChu: undefined },
  ]);
  expect(photosOf(rows).map(({ id_KiemTra_ChiTiet }) => id_KiemTra_ChiTiet)).toEqual([0, 2]);
});

test('shows separate cards for locations with the same description, one for each day in Vietnam', () => {
  const at = (id_ViTri: number, thoiGian_KiemTra: string) => ({ ...checks[0], id_ViTri, thoiGian_KiemTra });
  const cards = cardsOf([
    at(1, '2025-03-05T01:00:00Z'),
    at(2, '2025-03-05T01:00:00Z'),
    at(1, '2025-03-05T10:00:00Z'),
    at(1, '2025-03-05T18:00:00Z'),
  ]);
  expect(cards.map(card => [card.viTri_ID, card.ngayKiemTra, card.checks.length])).toEqual([
    [1, '05-03-2025', 2],
    [2, '05-03-2025', 1],
    [1, '06-03-2025', 1],
  ]);
});
