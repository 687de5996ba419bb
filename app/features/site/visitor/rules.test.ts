import dayjs from '@/utils/dates';

import { formOf, invitationToSend, newInvitation, validateInvitation, withArea } from './invitationForm';
import { isExpired, timesOf } from './rules';
import { invitation } from './types';

const at = (hour: string) => `2026-03-08T${hour}:00+07:00`;

test.each([
  [undefined, undefined, '08:00'],
  [at('08:25'), undefined, '08:25'],
  [at('08:25'), at('16:05'), '08:25 → 16:05'],
])('a visit tells when the party came and left, or when it is expected', (thoiGianVao, thoiGianRa, text) =>
  expect(timesOf({ thoiGian: at('08:00'), thoiGianVao, thoiGianRa })).toBe(text),
);

test('an invitation is good on its last day, and where nobody has counted', () =>
  expect([-1, 0, undefined].map(thoiHan_ConLai => isExpired({ thoiHan_ConLai }))).toEqual([
    true,
    false,
    false,
  ]));

test('an invitation lasts until the day of the visit, or later, but never ends before it', () => {
  const form = { ...newInvitation(), nguoiDaiDien: ' Anna ', thoiGian: dayjs(at('08:00')) };
  expect(invitationToSend(form, 3)).toMatchObject({ nguoiDaiDien: 'Anna', ngayHetHan: '2026-03-08' });
  const until = (day: string) => ({ ...form, ngayHetHan: dayjs(`${day}T00:00:00+07:00`) });
  expect(invitationToSend(until('2026-03-10'), 3).ngayHetHan).toBe('2026-03-10');
  expect(['2026-03-07', '2026-03-08'].map(day => Object.keys(validateInvitation(until(day))))).toEqual([
    ['ngayHetHan'],
    [],
  ]);
  // An invitation for a single day moves with the date of the visit.
  const day = { ...invitation, thoiGian: at('08:00'), ngayHetHan: '2026-03-08' };
  const stored = formOf(
    { ...day, soDienThoai: '', email: '' },
    { result: undefined, listKhuVuc: [], listNguoiTiepKhach: [] },
  );
  expect(invitationToSend({ ...stored, thoiGian: stored.thoiGian.add(2, 'day') }, 3).ngayHetHan).toBe(
    '2026-03-10',
  );
});

test('an area is chosen once, also where it came with the invitation', () => {
  const [office, store] = [1, 2].map(id_KhuVuc => ({ id_KhuVuc, ten_KhuVuc: `Khu ${id_KhuVuc}` }));
  expect(withArea([office, store], { ...office }, true)).toEqual([store, office]);
  expect(withArea([office, store], { ...office }, false)).toEqual([store]);
});
