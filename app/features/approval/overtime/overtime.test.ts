import dayjs from '@/utils/dates';

import { buttonsOf } from '../../../../tests/buttonsOf';
import { isUnsigned, overtimeDecisions } from './decisions';
import { bodyOf, type OTForm, refusalsOfDepartment, refusalsOfForm } from './form';
import { isInTab, otState, tabs } from './states';
import type { OTDetail } from './types';

test.each([
  [0, 'Đang lập', 'Chưa duyệt', true, ''],
  [1, 'Chờ duyệt', 'Chưa duyệt', true, 'Không duyệt, Duyệt 1'],
  [2, 'Duyệt 1', 'Duyệt 1', false, 'Không duyệt, Duyệt 2'],
  [3, 'Duyệt 2', 'Duyệt 2', false, 'Không duyệt, Duyệt 3'],
  [4, 'Đã duyệt', 'Duyệt 3', false, ''],
  [5, 'Không duyệt', 'K.duyệt', false, ''],
  [9, 'Đang lập', undefined, false, ''],
])('state %i reads "%s" under "%s"', (trangThai, name, tab, unsigned, signerDecides) => {
  expect(otState(trangThai).name).toBe(name);
  expect(tabs.filter(({ id }) => isInTab({ trangThai }, id)).map(shown => shown.name)).toEqual(
    tab ? [tab] : [],
  );
  const request = { trangThai } as OTDetail;
  expect(isUnsigned(request)).toBe(unsigned);
  expect(buttonsOf(overtimeDecisions, request)).toBe(signerDecides);
});

const today = dayjs();
const form: OTForm = {
  donViID: 101,
  day: today,
  thanhPhanTruc: ' An (điện) ',
  departments: [
    {
      phongBanID: 7,
      tenPhongBan: 'Tổ cắt',
      soNguoi: 12,
      lyDo: 'Hàng gấp',
      thoiGianBatDau: '2026-05-04T10:30:00Z',
      thoiGianKetThuc: '2026-05-04T13:00:00Z',
    },
  ],
};

test('shows all errors of a form at once', () => {
  const faults = refusalsOfForm({ day: today, thanhPhanTruc: '  ', departments: [] }, true);
  expect(faults).toEqual({
    donViID: 'Chưa chọn đơn vị xin làm thêm',
    thanhPhanTruc: 'Không đc để trống',
    departments: 'Chọn ít nhất 1 phòng ban',
  });
  expect(
    Object.keys(refusalsOfDepartment({ ...form.departments[0], thoiGianKetThuc: '2026-05-04T10:30:00Z' })),
  ).toEqual(['thoiGianKetThuc']);
});

test('a stored night shift can be corrected, but no other hours that end before they start can be entered', () => {
  const at = (hour: number) => `2026-05-04T${hour}:00:00+07:00`;
  const night = { ...form.departments[0], thoiGianBatDau: at(22), thoiGianKetThuc: at(12) };
  expect(refusalsOfDepartment({ ...night, soNguoi: 5 }, night)).toEqual({});
  expect(Object.keys(refusalsOfDepartment({ ...night, thoiGianKetThuc: at(13) }, night))).toEqual([
    'thoiGianKetThuc',
  ]);
});

test.each([
  ['the end of yesterday', today.subtract(1, 'day').endOf('day'), true, 1],
  ['the start of today', today.startOf('day'), true, 0],
  ['yesterday, in a stored request', today.subtract(1, 'day'), false, 0],
])('for %s the apply date is checked by calendar days', (_, day, isNew, count) =>
  expect(Object.keys(refusalsOfForm({ ...form, day }, isNew))).toHaveLength(count),
);

test('only overtime past midnight ends on the day after the apply date', () => {
  const departments = ['2026-05-04T18:00:00Z', '2026-05-04T10:30:00Z'].map(thoiGianKetThuc => ({
    ...form.departments[0],
    thoiGianKetThuc,
  }));
  expect(bodyOf({ ...form, day: dayjs('2026-06-30'), departments }).departments).toMatchObject([
    { thoiGianBatDau: '30/06/2026 17:30', thoiGianKetThuc: '01/07/2026 01:00' },
    { thoiGianBatDau: '30/06/2026 17:30', thoiGianKetThuc: '30/06/2026 17:30' },
  ]);
});

test('the departments follow the apply date at their hours', () => {
  expect(bodyOf({ ...form, day: dayjs('2026-06-30T22:15:00') })).toEqual({
    donViID: 101,
    ngayApDung: '30/06/2026',
    lyDo: '',
    thanhPhanTruc: ' An (điện) ',
    departments: [
      {
        phongBanID: 7,
        soNguoi: 12,
        lyDo: 'Hàng gấp',
        thoiGianBatDau: '30/06/2026 17:30',
        thoiGianKetThuc: '30/06/2026 20:00',
      },
    ],
  });
});
