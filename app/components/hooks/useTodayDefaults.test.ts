import { act } from 'react-test-renderer';

import dayjs from '@/utils/dates';

import { heldHook } from '../../../tests/heldHook';
import { useDay } from './useDay';
import { useTodayDefaults } from './useTodayDefaults';

const written = () => dayjs().format('DD/MM');
const ofToday = () => ({ from: written(), to: written(), kind: 0 });

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-24T23:58:00+07:00') });
});
afterEach(() => jest.useRealTimers());

const pass = (minutes: number) => act(async () => jest.advanceTimersByTime(minutes * 60_000));

test('over midnight a report goes on to the new day, but for what was chosen', async () => {
  const report = heldHook(() => useTodayDefaults(ofToday));
  const first = report.now()[0];
  await pass(1);
  expect(report.now()[0]).toBe(first);
  act(() => report.now()[1]({ ...first, from: '01/12', kind: 2 }));
  await pass(2);
  expect(report.now()[0]).toEqual({ from: '01/12', to: '25/12', kind: 2 });
});

test('a time that was given an end does not begin after it', async () => {
  const month = () => ({
    from: dayjs().startOf('month').format('DD/MM/YYYY'),
    to: dayjs().format('DD/MM/YYYY'),
  });
  jest.setSystemTime(new Date('2026-11-30T23:58:00+07:00'));
  const report = heldHook(() => useTodayDefaults(month));
  act(() => report.now()[1]({ from: '01/11/2026', to: '20/11/2026' }));
  await pass(3);
  expect(report.now()[0]).toEqual({ from: '01/11/2026', to: '20/11/2026' });
});

test('a list goes on to the new day unless another one was chosen', async () => {
  const list = heldHook(() => useDay());
  const day = () => list.now()[0].format('DD/MM');
  const first = list.now()[0];
  await pass(1);
  expect(list.now()[0]).toBe(first);
  await pass(2);
  expect(day()).toBe('25/12');
  act(() => list.now()[1](dayjs('2026-12-20')));
  await pass(24 * 60);
  expect(day()).toBe('20/12');
});
