/*
 * Checks the pure rules of the to-do form: lateness, the fields that follow from start and status,
 * and the identity of child jobs before and after saving. Times are passed in, so these results
 * don't depend on the clock.
 */
import dayjs from '@/utils/dates';

import { inState, isOverdue, newJob, newTodo, startedAt, withIds, withJob, withoutJob } from './rules';

/**
 * The offset is written out, so this is the same instant in whatever time zone the tests run.
 */
const noon = dayjs('2026-03-02T12:00:00+07:00');
const user = { userID: 7, maNS: 'QEL000007', hoDem: 'Lê Thị', ten: 'Hoa' };
const todo = newTodo(user, noon);

test('compares the deadline with the time of completion, or with the present if a job is unfinished', () => {
  const end = noon.valueOf();
  // In the first two cases `now` points to the opposite answer, which shows that the completion
  // time decides. The third is done without a time and falls back to `now`, 5 ms before the end.
  const cases: [done: boolean, at: number | undefined, now: number, late: boolean][] = [
    [true, end + 1, end - 5, true],
    [true, end, end + 5, false],
    [true, undefined, end - 5, false],
    [false, undefined, end + 5, true],
  ];
  for (const [hoanThanh, thoiGianHoanThanh, now, late] of cases)
    expect(isOverdue({ hoanThanh, thoiGianHoanThanh, thoiGianKetThuc: end }, now)).toBe(late);
});

test('adjusts the fields that depend on start and status', () => {
  // The form ends at noon plus 24 hours. A start at exactly that moment is not before the end, so
  // the end moves another day: 48 hours after noon. A start one hour after noon leaves it alone.
  expect(startedAt(todo, noon.add(1, 'day')).thoiGianKetThuc?.diff(noon, 'hour')).toBe(48);
  expect(startedAt(todo, noon.add(1, 'hour'))).not.toHaveProperty('thoiGianKetThuc');
  expect(inState(3, noon)).toMatchObject({ hoanThanh: true, thoiGianHoanThanh: noon });
  expect(inState(1)).toMatchObject({ hoanThanh: false, thoiGianHoanThanh: undefined });
});

test('child jobs keep their places until the first save gives them their ids', () => {
  // Both jobs have id 0, so only tempId tells them apart.
  const [first, second] = [1, 2].map(tempId => ({ ...newJob(todo), tempId, tenCongViec: `Việc ${tempId}` }));
  const jobs = withJob(withJob([first], second), { ...second, tenCongViec: 'Sửa' });
  expect(jobs.map(({ tenCongViec }) => tenCongViec)).toEqual(['Việc 1', 'Sửa']);
  expect(withoutJob(jobs, first)).toEqual([jobs[1]]);
  const saved = withIds({ ...todo, checkList: jobs }, { id: 90, subs: [91, 92] });
  expect(saved.checkList.map(({ id, parent }) => [id, parent])).toEqual([
    [91, 90],
    [92, 90],
  ]);
});
