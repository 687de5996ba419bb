/*
 * Pins down the limits of the patrol rules: the start of the day, the tolerance around a visit,
 * the choice of the next point, wall codes and approval times. All moments carry the offset
 * +07:00, and `now` and the random number are passed in, so the results don't depend on the clock
 * or on chance.
 */
import { approvedTime, isCodeOf, isThisMonth, nextPoint, patrolDay, stateOf } from './rules';
import type { PatrolPointItem } from './types';

const at = (time: string) => `2026-03-01T${time}+07:00`;
const planned = (time: string, id_Diem = 12): PatrolPointItem => ({
  id_Diem,
  tenDiem: 'Cổng',
  mocTG: at(time),
  ghiChu: '',
  hoTen: '',
  thucHien: undefined,
  id_DuLieu: undefined,
});

test('a patrol day begins at 07:00 in Vietnam', () => {
  // Seven hours before 06:59:59 is 23:59:59 of the day before.
  expect(patrolDay(at('06:59:59'))).toBe('2026-02-28');
  expect(patrolDay(at('07:00:00'))).toBe('2026-03-01');
});

// Only whole minutes count: 13:49:01 is 10 minutes and 59 seconds early, which is cut to 10 and
// still due, while 13:49:00 is a full 11.
test.each([
  ['13:49:00', 'later'],
  ['13:49:01', 'due'],
  ['14:10:59', 'due'],
  ['14:11:00', 'missed'],
])('at %s a visit of 14:00 is %s', (time, state) => {
  expect(stateOf(planned('14:00:00'), at(time))).toBe(state);
  expect(stateOf({ ...planned('14:00:00'), thucHien: at('14:02:00') }, at(time))).toBe('done');
});

test('the guard goes to what is due before what comes next, and never back', () => {
  const points = [planned('13:00:00', 1), planned('14:00:00', 2), planned('15:00:00', 3)];
  expect(nextPoint(points, at('14:05:00'))?.id_Diem).toBe(2);
  // The visit of 14:00 is 20 minutes late and so missed; that of 15:00 is next.
  expect(nextPoint(points, at('14:20:00'))?.id_Diem).toBe(3);
  expect(nextPoint(points, at('16:00:00'))).toBeUndefined();
});

// Leading digits are parsed, so zeros before and letters after them don't matter. With no leading
// digit the result is NaN, which equals no id.
test.each([
  ['0012', true],
  ['12ab', true],
  ['120', false],
  ['ab12', false],
  ['', false],
])('the code "%s" is that of point 12: %s', (code, isIts) =>
  expect(isCodeOf(planned('14:00:00'), code)).toBe(isIts),
);

test('an approved visit is near its plan, and of this month and year', () => {
  // The lowest random number gives 0 - 9, the highest 19 - 9 minutes.
  expect(approvedTime(at('14:00:00'), 0)).toBe('2026-03-01 13:51:00');
  expect(approvedTime(at('14:00:00'), 0.999)).toBe('2026-03-01 14:10:00');
  expect(isThisMonth(at('00:00:00'), '2026-03-31T23:59:00+07:00')).toBe(true);
  expect(isThisMonth(at('00:00:00'), '2027-03-01T10:00:00+07:00')).toBe(false);
});
