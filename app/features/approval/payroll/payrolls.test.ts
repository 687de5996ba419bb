import dayjs from '@/utils/dates';

import { APPROVED, CANCELLED, idsToDecide, monthToSettle, withDecision } from './payrolls';

test.each([
  ['2026-05-15', '04/2026'],
  ['2026-05-16', '05/2026'],
  ['2026-01-10', '12/2025'],
  ['2026-03-31', '03/2026'],
])('on %s the payrolls of %s are due', (today, month) => {
  expect(monthToSettle(dayjs(today)).format('MM/YYYY')).toBe(month);
});

/** One payroll in each state: its id is ten times the state. */
const payrolls = [2, 3, 4, 5, 6].map(trangThai => ({
  maBangLuong_ID: 10 * trangThai,
  tenPhongban: 'Tổ cắt',
  tongThuNhap: 1,
  trangThai,
}));

test.each([
  [APPROVED, [30, 40], [2, 5, 5, 5, 6]],
  [CANCELLED, [30, 50], [2, 4, 4, 4, 6]],
])('decision %d takes the payrolls %j and changes no others', (decision, ids, states) => {
  expect(idsToDecide(payrolls, decision)).toEqual(ids);
  const decided = withDecision(payrolls, ids, decision);
  expect(decided.map(({ trangThai }) => trangThai)).toEqual(states);
  expect(idsToDecide(decided, decision)).toEqual([]);
});
