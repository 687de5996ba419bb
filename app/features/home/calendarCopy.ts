import { addEvent, askPermission, eventsBetween } from '@/platform/phoneCalendar';
import type { PhoneEvent } from '@/platform/phoneCalendar/types';
import type { AppAction } from '@/store/createReducer';
import { all, call, put, select, take } from '@/store/effects';
import { quietWorker } from '@/store/workers';
import dayjs from '@/utils/dates';

import { storedExcludes, storedHolidays, storedInvites } from '../calendar/copies';
import { updateCalendarState } from '../calendar/slice';
import { CALENDAR_STATE_UPDATE, type CalendarEntry, type CalendarFilter } from '../calendar/types';
import * as services from './services';

const loadInvites = quietWorker(function* () {
  const { data } = yield* call(services.getAllInvites);
  yield* call(storedInvites.set, data ?? []);
});

const loadHolidays = quietWorker(function* () {
  const { holidays, excludes } = (yield* call(services.getHolidaysAndExcludes)).data;
  yield* put(updateCalendarState({ holidays, holidays_exclude: excludes }));
  yield* call(storedHolidays.set, holidays);
  yield* call(storedExcludes.set, excludes);
});

/** Keeps on the phone what the calendar needs without network. If one list fails, the others still come. */
export function* loadServerData(action: AppAction<undefined>) {
  yield* all([call(loadInvites, action), call(loadHolidays, action)]);
}

/** The notes of every event the app wrote into the phone's calendar: it deletes these and no others. */
const MARKER = 'LUMOffice';

export function phoneEvent(entry: CalendarEntry): PhoneEvent {
  const start = dayjs(entry.thoiGianBatDau_HienThi).valueOf();
  const end = dayjs(entry.thoiGianKetThuc_HienThi ?? null).valueOf();
  return {
    title: `${entry.tenCongViec}\n${entry.note ?? ''}`,
    notes: MARKER,
    start,
    // Phones refuse events without an end or with one before the start.
    end: end > start ? end : start,
  };
}

/** The days that are copied, from the first moment to the last. */
const copiedSpan = ({ fromDate, toDate }: Pick<CalendarFilter, 'fromDate' | 'toDate'>) => [
  dayjs(fromDate, 'DD/MM/YYYY').startOf('day').valueOf(),
  dayjs(toDate, 'DD/MM/YYYY').endOf('day').valueOf(),
];

/** The copy is asked for when the calendar opens, its list still on the way: copying none would clear the phone's. */
function* loadedCalendar() {
  while (true) {
    const calendar = yield* select(state => state.CalendarReducer);
    if (calendar.calendar.results.length) return calendar;
    yield* take(CALENDAR_STATE_UPDATE);
  }
}

/** Replaces the app's events in the phone's calendar by the user's entries. */
export const loadLocalCalendar = quietWorker(function* () {
  if (!(yield* call(askPermission))) return;
  const { calendars, filter } = yield* loadedCalendar();
  const user = yield* select(state => state.AuthReducer.user);
  const entries = calendars.find(({ userID }) => userID === user?.userID)?.calendars ?? [];
  const [first, last] = copiedSpan(filter);
  const events = entries
    .filter(({ idLich }) => idLich !== 0)
    .map(phoneEvent)
    // Others would be added again each time: only the events of these days are deleted before.
    .filter(({ start }) => start >= first && start <= last);

  for (const held of yield* call(eventsBetween, first, last)) {
    if (held.notes === MARKER) yield* call(() => held.delete());
  }
  for (const event of events) yield* call(addEvent, event);
});
