import AsyncStorage from '@react-native-async-storage/async-storage';

import { startFeatures } from '@/features';
import { addEvent, eventsBetween } from '@/platform/phoneCalendar';
import type { PhoneEvent } from '@/platform/phoneCalendar/types';
import { AppStore } from '@/store/AppStore';
import { emptyPage } from '@/store/pagedList';
import dayjs from '@/utils/dates';

import { fault, until, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin, updateAuthState } from '../../account/auth/actions';
import { firstFilter, updateCalendarState } from '../../office/calendar/slice';
import type { CalendarEntry } from '../../office/calendar/types';
import { getDataFromServer, getLocalCalendar } from './actions';
import { phoneEvent } from './calendarCopy';

withBackEnd();
beforeAll(startFeatures);

const at = (text: string) => dayjs(text).valueOf();
const entry = (tenCongViec: string, start: string, more: Partial<CalendarEntry> = {}): CalendarEntry => ({
  id: 1,
  idLich: 1,
  tenCongViec,
  thoiGianBatDau_HienThi: at(start),
  thoiGianKetThuc_HienThi: at(start) + 3_600_000,
  ...more,
});

test.each<[string, Partial<CalendarEntry>, Partial<PhoneEvent>]>([
  ['no note', {}, { title: 'Họp\n', start: at('2026-12-16T08:00'), end: at('2026-12-16T09:00') }],
  ['a note', { note: '(Ngày 2/3)' }, { title: 'Họp\n(Ngày 2/3)' }],
  ['texts', { thoiGianKetThuc_HienThi: '2026-12-16T17:30:00' }, { end: at('2026-12-16T17:30') }],
  ['no end', { thoiGianKetThuc_HienThi: null }, { end: at('2026-12-16T08:00') }],
  ['an end before the start', { thoiGianKetThuc_HienThi: 0 }, { end: at('2026-12-16T08:00') }],
])('an entry with %s becomes an event', (_name, fields, event) =>
  expect(phoneEvent(entry('Họp', '2026-12-16T08:00', fields))).toMatchObject(event),
);

describe("the copy in the phone's calendar", () => {
  const titles = async () => (await eventsBetween(0, Infinity)).map(({ title }) => title.trim());
  const hold = (calendars: CalendarEntry[], userID = 7, search = '') =>
    AppStore.dispatch(
      updateCalendarState({
        calendar: { ...emptyPage<CalendarEntry>(), results: calendars },
        calendars: [{ userID, hoTen: '', title: '', calendars }],
        listed: { from: '14/12/2026', to: '03/01/2027' },
        search,
      }),
    );
  const open = async (times = 1) => {
    for (let n = 0; n < times; n++) AppStore.dispatch(getLocalCalendar());
    await new Promise(resolve => setTimeout(resolve));
  };
  const foreign = {
    title: 'Sinh nhật',
    notes: 'của LUMOffice',
    start: at('2026-12-17'),
    end: at('2026-12-18'),
  };

  beforeEach(async () => {
    localStorage.clear();
    await addEvent(foreign);
    AppStore.dispatch(updateAuthState({ user: { userID: 7 }, withoutStore: true }));
    AppStore.dispatch(
      updateCalendarState({ calendar: emptyPage(), calendars: [], filter: firstFilter(dayjs('2026-12-16')) }),
    );
  });

  test('holds every entry of its days once, however often and closely the calendar is opened', async () => {
    const entries = [
      entry('Họp', '2026-12-16T08:00'),
      entry('Ngày cuối', '2027-01-03T20:00'),
      entry('Tháng sau', '2027-02-01T08:00'),
    ];
    hold([...entries, entry('Chưa có lịch', '2026-12-16T00:00', { id: 0, idLich: 0 })]);
    for (const times of [1, 1, 2]) {
      await open(times);
      expect(await titles()).toEqual(['Sinh nhật', 'Họp', 'Ngày cuối']);
    }

    hold(entries.slice(1));
    await open();
    expect(await titles()).toEqual(['Sinh nhật', 'Ngày cuối']);
  });

  test('isn’t overwritten by lists that may lack the user’s own entries', async () => {
    const none = entry('Chưa có lịch', '2026-12-16T00:00', { id: 0, idLich: 0 });
    hold([entry('Họp', '2026-12-16T08:00')]);
    await open();
    AppStore.dispatch(updateCalendarState({ calendar: emptyPage(), calendars: [] }));
    await open();
    hold([entry('Của người khác', '2026-12-16T08:00')], 8);
    hold([none], 7, 'kiểm kê');
    await open(0);
    expect(await titles()).toEqual(['Sinh nhật', 'Họp']);
    hold([none]);
    await open(0);
    expect(await titles()).toEqual(['Sinh nhật']);
  });
});

test('lists for times without network are kept, also when a later request fails', async () => {
  const kept = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');
  await new Promise<void>(resolve =>
    AppStore.dispatch(submitLogin({ username: 'QEL000102', password: 'demo123' }, resolve)),
  );
  AppStore.dispatch(getDataFromServer());
  const excludes = await until(() => kept('calendars_holidays_exclude'));
  const { holidays, holidays_exclude } = AppStore.getState().CalendarReducer;
  expect(holidays).toContainEqual(expect.objectContaining({ summary: 'Quốc khánh' }));
  expect(holidays_exclude).toEqual(excludes);
  expect(await kept('calendars_holidays')).toEqual(holidays);

  await AsyncStorage.removeItem('calendars_invites');
  await fault('GET /zund/api/calendar/holidays-and-excludes', { status: 500 });
  AppStore.dispatch(getDataFromServer());
  const invites = await until(() => kept('calendars_invites'));
  expect(invites).toContainEqual(expect.objectContaining({ maNS: 'QEL000102', hoTen: 'Lê Văn Bình' }));
  expect(AppStore.getState().CalendarReducer.holidays).toBe(holidays);
  expect(await kept('calendars_holidays')).toEqual(holidays);
});
