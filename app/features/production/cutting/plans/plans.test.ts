/*
 * Checks the functions on plans with plain objects, without a store or requests. The three shared
 * plans have the same marker and sizes, so only day, table and branch can tell them apart.
 */
import type { KeHoachCatItem } from '../types';
import { findPlan, type NewPlan, plansOn, planState, validatePlan, withMarker, withPictures } from './plans';

/**
 * The cast lets a plan hold just the fields that the lookups and filters read.
 */
const plan = (ngay: string, dauBan: string, maChiNhanh = '01') =>
  ({ id_SoDo: 1, id_GhepCo_KeHoach: 2, ngay, dauBan, maChiNhanh }) as KeHoachCatItem;
const plans = [plan('05/01/2026', '1'), plan('06/01/2026', '1'), plan('06/01/2026', '2', '02')];

test('finds a marker that is planned for several days and tables', () => {
  const of = { id_SoDo: 1, id_GhepCo_KeHoach: 2, dauBan: '1' };
  // 01:00 UTC on 6 January falls on that day in UTC and in zones east of it. The next case gives
  // the day as a number instead.
  expect(findPlan(plans, { ...of, ngayKeHoach: '2026-01-06T01:00:00Z' })).toBe(plans[1]);
  expect(findPlan(plans, { ...of, ngayKeHoach: Date.UTC(2026, 0, 6), dauBan: '2' })).toBe(plans[2]);
  // Without a day, the first plan with this marker and table is found, though the second fits as
  // well.
  expect(findPlan(plans, of)).toBe(plans[0]);
  expect(findPlan(plans, { ...of, ngayKeHoach: '2026-01-07' })).toBeUndefined();
});

test('a list shows its own branch and day, and pictures go to all plans of the marker', () => {
  expect(plansOn(plans, '01', '06/01/2026')).toEqual([plans[1]]);
  const of = { id_SoDo: 1, id_GhepCo_KeHoach: 2 };
  expect(withPictures(plans, of, { hinhAnhSoDo: 'a.png' }).map(held => held.hinhAnhSoDo)).toEqual(
    Array(3).fill('a.png'),
  );
  expect(withPictures(plans, { ...of, id_SoDo: 9 }, { hinhAnhSoDo: 'a.png' })).toEqual(plans);
});

test('recognizes states in upper and lower case', () => {
  expect(['ĐÃ DUYỆT', 'Chờ duyệt', 'Đang cắt'].map(state => planState(state).tone)).toEqual([
    ...['done', 'waits', 'draft'],
  ]);
});

test('the colour goes with the marker, unless it was typed', () => {
  const marker = (tenMau_VatTu: string) => ({ tenMau_VatTu }) as NonNullable<NewPlan['soDo']>;
  const held = { soDo: marker('Đen'), tenMau_SanPham: 'Đen' } as NewPlan;
  expect(withMarker(held, null).tenMau_SanPham).toBe('');
  // The held colour equals that of the held marker, so it counts as not typed and follows the new
  // marker.
  expect(withMarker(held, marker('Be')).tenMau_SanPham).toBe('Be');
  // The key has to be absent, not just undefined: merging an undefined value into the form would
  // wipe out the typed colour.
  expect(withMarker({ ...held, tenMau_SanPham: 'Đen phối be' }, marker('Be'))).not.toHaveProperty(
    'tenMau_SanPham',
  );
});

test('marks every field that is missing, blank or 0', () => {
  const empty = { branch: null, maHang: ' ', ghepCo: null, soDo: null, ngay: 0 };
  // The texts '0' and '' both turn into the number 0, which isn't above 0, so table and layers
  // fail along with the five other checked fields.
  expect(Object.keys(validatePlan({ ...empty, tenMau_SanPham: ' ', dauBan: '0', soLa: '' }))).toHaveLength(7);
});
