import { coerceTo } from '@/services/response/responseAs';
import dayjs from '@/utils/dates';

import {
  actionRecord,
  activeButtons,
  addressesIn,
  approversIn,
  departmentNames,
  departmentTree,
  fileNameOf,
  formEncoded,
  listOf,
  staffText,
  validateForward,
  verdictOf,
  waitingCount,
  waitingText,
} from './rules';
import { department as sample, staffMember } from './types';

test('departments stand below those they belong to; one whose parent is missing is left out', () => {
  const department = (ID: number, idCapCha?: number) =>
    coerceTo(sample, { ID, idCapCha, TenBoPhan: String(ID) });
  const [top, other] = [department(1), department(5)];
  const [below, deep] = [department(2, 1), department(3, 2)];
  expect(departmentTree([deep, top, department(4, 99), below, other])).toEqual([
    { ...top, children: [{ ...below, children: [deep] }] },
    other,
  ]);
});

test('adds the parent’s name to departments that share a name', () => {
  const department = (ID: number, TenBoPhan: string, idCapCha?: number) =>
    coerceTo(sample, { ID, idCapCha, TenBoPhan });
  const tree = departmentTree([
    department(1, 'Sông Hậu'),
    department(2, 'Bình Minh'),
    department(3, 'Kế toán', 1),
    department(4, 'Kế toán', 2),
    department(5, 'Kho', 2),
  ]);
  expect(Object.fromEntries(departmentNames(tree))).toEqual({
    1: 'Sông Hậu',
    2: 'Bình Minh',
    3: 'Kế toán · Sông Hậu',
    4: 'Kế toán · Bình Minh',
    5: 'Kho',
  });
});

test('counts pending documents of all kinds, and shows nothing until the templates are counted', () => {
  expect(waitingCount({ VanBanMau: 0, VanBanNoiBo: 2, VanBanDen: 3, VanBanDi: 0 })).toBe(5);
  expect(waitingCount({ VanBanMau: undefined, VanBanNoiBo: 2, VanBanDen: 3, VanBanDi: 4 })).toBe(0);
  expect([0, 99, 100].map(waitingText)).toEqual([undefined, '99', '99+']);
});

test.each([
  ['VPS', undefined, 'data'],
  ['VanPhongSo_ChoDuyet', undefined, 'dataChoDuyet'],
  ['VanPhongSo_ChoDuyet_pending', true, 'dataChoDuyet'],
  ['VanPhongSo_ChoDuyet_finish', false, 'data_DaDuyet'],
])('a search from %s with %s fills %s', (status_route, choDuyet, list) => {
  expect(listOf({ status_route, choDuyet })).toBe(list);
});

test('sends what was entered with an action, unless its button sets the same field', () => {
  const button = {
    Active: '1',
    Url: 'https://office/x?a=1',
    action: 'Ký',
    person: { id: 1, roles: ['a b'] },
  };
  const record = actionRecord({ ID_Nguon: 2 }, 'NutKy', button, { ghiChu: 'Có & không', Active: 0 });
  expect(record).toMatchObject({ ID_Nguon: 2, action: 'Ký', ghiChu: 'Có & không', Active: '1' });
  expect(decodeURIComponent(formEncoded(record))).toContain('&person[id]=1&person[roles][0]=a b');
  expect(new URLSearchParams(formEncoded(record)).get('ghiChu')).toBe('Có & không');
  const buttons = { off: { Active: 0 }, none: {}, gone: null, on: { Active: true }, NutKy: button };
  expect(activeButtons(buttons).map(({ key }) => key)).toEqual(['on', 'NutKy']);
});

test('refuses to forward a document until a department and a person are chosen', () => {
  const form = { hanXuLy: dayjs(), ghiChu: '' };
  const [all, office] = [0, 7].map(ID => coerceTo(sample, { ID }));
  const person = (told: object) => coerceTo(staffMember, told);
  expect(validateForward({ ...form, donVi: all, nhanVien: person({ ID: 1 }) })).toMatch('bộ phận');
  expect(validateForward({ ...form, donVi: office })).toMatch('nhân viên');
  expect(validateForward({ ...form, donVi: office, nhanVien: person({ ThuTu: 0 }) })).toMatch('nhân viên');
  expect(validateForward({ ...form, donVi: office, nhanVien: person({ ThuTu: 3 }) })).toBeUndefined();
  expect(staffText(person({ TenHienThi: 'Lan', ChucVu: 'Thủ kho' }))).toBe('Lan (Thủ kho)');
});

test('treats a decision without a date as still to be made', () => {
  expect(verdictOf({ ThoiGianDuyet: undefined, isDuyet: true })).toBe('waits');
  expect(verdictOf({ ThoiGianDuyet: '2026-05-04', isDuyet: false })).toBe('refused');
});

test('finds the approvers and files of a document whatever their fields are called', () => {
  const [an, binh] = [{ NhanVienDuyet: 'An', isDuyet: 1 }, { NhanVienDuyet: 'Bình' }];
  const detail = {
    TenVanBan: 'Thư mời',
    nguoiDuyet: [an],
    chuyenTiep: [binh],
    files: [{ id: 1 }],
    ghiChu: null,
  };
  expect(approversIn(detail)).toMatchObject([
    { NhanVienDuyet: 'An', isDuyet: true },
    { NhanVienDuyet: 'Bình', isDuyet: false },
  ]);
  const letter = 'http://office/t%E1%BB%87p/Th%C6%B0.pdf?v=2';
  expect(addressesIn([{ id: 3, ten: 'Thư', noi: letter }, letter, { id: 4 }, null])).toEqual([
    letter,
    letter,
  ]);
  expect([letter, 'http://office/100%.pdf'].map(fileNameOf)).toEqual(['Thư.pdf', '100%.pdf']);
});
