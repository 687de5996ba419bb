import { addEvent, eventsBetween, requestCalendarPermission } from '@/platform/phoneCalendar';
import type { PhoneEvent } from '@/platform/phoneCalendar/types';
import type { AppAction } from '@/store/createReducer';
import { all, call, put, select, take } from '@/store/effects';
import { quietWorker } from '@/store/workers';
import dayjs from '@/utils/dates';

import { storedExcludes, storedHolidays, storedInvites } from '../../office/calendar/copies';
import { updateCalendarState } from '../../office/calendar/slice';
import { dayOf } from '../../office/calendar/split';
import type { CalendarEntry, CalendarFilter, Period } from '../../office/calendar/types';
import * as requests from './requests';

const loadInvites = quietWorker(function* () {
  const { data } = yield* call(requests.getAllInvites);
  yield* call(storedInvites.set, data);
});

const loadHolidays = quietWorker(function* () {
  const { holidays, excludes } = (yield* call(requests.getHolidaysAndExcludes)).data;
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

type CalendarState = App.State['CalendarReducer'];

/** Start and end, in ms, of the days to copy: the loaded list covers no others. */
function copiedSpan({ fromDate, toDate }: CalendarFilter, { from, to }: Period) {
  const firsts = [fromDate, from].map(day => dayOf(day).valueOf());
  const lasts = [toDate, to].map(day => dayOf(day).endOf('day').valueOf());
  return [Math.max(...firsts), Math.min(...lasts)];
}

/**
 * The user's own entries, or `undefined` if the loaded list may lack some: because of a search, or of a filter
 * that leaves out the user.
 */
function ownEntries({ calendar, calendars, filter, search }: CalendarState, userID: number | undefined) {
  if (search !== '' || (!calendar.results.length && calendar.next)) return undefined;
  const own = calendars.find(group => group.userID === userID)?.calendars;
  return own ?? (filter.self && !filter.showBlankOnly ? [] : undefined);
}

/**
 * Waits until the calendar's list has loaded: the copy starts when the calendar opens, and copying an empty
 * list would clear the phone's calendar.
 */
function* loadedCalendar() {
  while (true) {
    const state = yield* select(held => held.CalendarReducer);
    const entries = ownEntries(state, (yield* select(held => held.AuthReducer.user))?.userID);
    if (entries && state.listed) return { entries, span: copiedSpan(state.filter, state.listed) };
    yield* take(updateCalendarState.type);
  }
}

/** Replaces the app's events in the phone's calendar by the user's entries. */
export const loadLocalCalendar = quietWorker(function* () {
  if (!(yield* call(requestCalendarPermission))) return;
  const { entries, span } = yield* loadedCalendar();
  const [first, last] = span;
  const events = entries
    .filter(({ idLich }) => idLich !== 0)
    .map(phoneEvent)
    // Earlier copies are deleted only on these days: events on other days would be added again each time.
    .filter(({ start }) => start >= first && start <= last);

  for (const held of yield* call(eventsBetween, first, last)) {
    if (held.notes === MARKER) yield* call(() => held.delete());
  }
  for (const event of events) yield* call(addEvent, event);
});
