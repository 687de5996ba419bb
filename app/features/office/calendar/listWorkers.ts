import type { SagaGenerator } from 'typed-redux-saga';

import { isNetworkError } from '@/services/normalizeError';
import type { PayloadOf } from '@/store/actions';
import { call, optional, put, select } from '@/store/effects';
import { mergePage } from '@/store/fetchPage';
import { emptyPage } from '@/store/pagedList';
import { invokeCallback, quietWorker, sliceWorker } from '@/store/workers';
import { isEqual_OBJECT } from '@/utils/common';
import dayjs from '@/utils/dates';
import { storageItem } from '@/utils/storageItem';
import { textMatches } from '@/utils/vietnamese';

import { type changeFilterV2, type getListCalendarsV2, syncCalendarOffline } from './actions';
import { listCopy, storedExcludes, storedHolidays } from './copies';
import * as requests from './requests';
import { CalendarSlice, firstFilter, updateCalendarState } from './slice';
import { dayOf } from './split';
import type { CalendarEntry, CalendarFilter } from './types';
import { holdsUnsent, withUnsent } from './unsent';
import { shownIn, weekList } from './weekList';

const FORMAT = 'DD/MM/YYYY';

const calendarState = () => select(state => state.CalendarReducer);

interface Config extends Pick<CalendarFilter, 'self' | 'showBlank' | 'showBlankOnly' | 'showColumn'> {
  donViID: number | null;
}
const storedConfig = storageItem<Partial<Config> | null>('calendar_config', null);

const endOfNextWeek = () => dayjs().add(7, 'day').endOf('week');

/** Puts the stored settings into the filter. The period ends with next week again, whatever was chosen before. */
export const getConfig = quietWorker(function* () {
  const { filter: held } = yield* calendarState();
  const config = yield* call(storedConfig.get);
  const to = endOfNextWeek();
  const filter: CalendarFilter = {
    ...held,
    ...(config && {
      self: config.self ?? false,
      showBlank: config.showBlank ?? false,
      showBlankOnly: config.showBlankOnly ?? false,
      donvi: config.donViID ?? null,
      showColumn: config.showColumn ?? true,
    }),
    from: dayOf(held.from).isAfter(to) ? dayjs().startOf('week').format(FORMAT) : held.from,
    to: to.format(FORMAT),
  };
  if (!isEqual_OBJECT(held, filter)) yield* put(updateCalendarState({ filter }));
});

/** `self` and `donViID` come from the action, the other settings from the current filter. */
function* saveConfig({ self, donViID }: Pick<Config, 'self' | 'donViID'>) {
  const { showBlank, showBlankOnly, showColumn } = (yield* calendarState()).filter;
  yield* optional(call(storedConfig.set, { self, showBlank, showBlankOnly, donViID, showColumn }));
}

/**
 * Includes the person, as an entry with several participants is in the calendar of each. Days of leave have no ID,
 * but their day and title.
 */
const keyOf = ({ id, ngay, thoiGianBatDau, tenCongViec, userThucHien }: CalendarEntry) =>
  JSON.stringify([userThucHien?.userID, id || [ngay, thoiGianBatDau, tenCongViec]]);

function* loadPage(loadMore: boolean, query: string): SagaGenerator<void> {
  const { filter, calendar: held, calendars: shown } = yield* calendarState();
  const { from, to, self, showBlank, showBlankOnly, showType, donvi: donViID } = filter;
  const { data } = yield* call(requests.getList, {
    from,
    to,
    self,
    showBlank,
    showBlankOnly,
    showType,
    donViID,
    query,
    page: loadMore ? held.page + 1 : 1,
  });
  const now = yield* calendarState();
  // Another filter has been set meanwhile.
  if (now.filter !== filter) return yield* loadPage(false, query);
  // An entry was saved or deleted meanwhile, so the response may be stale.
  if (now.calendars !== shown) return yield* loadPage(loadMore, query);
  const calendar = yield* mergePage(held, data, loadMore, keyOf);
  const calendars = yield* withUnsent(weekList(calendar.results, filter), query);
  const weeks = { from: filter.from, to: filter.to };
  yield* put(updateCalendarState({ calendar, calendars, listed: weeks, offline: false }));
  if (query === '') yield* call(listCopy.keep, { ...weeks, calendars });
  // Queued entries may be left although the phone never went offline, as requests also fail on a weak network.
  if (yield* call(holdsUnsent)) yield* put(syncCalendarOffline());
}

/** The phone's copy of the list, searched here, with what still has to be sent; false where there is neither. */
function* showCopy(query: string, offline: boolean) {
  const { filter } = yield* calendarState();
  const copy = yield* call(listCopy.get);
  const held = (copy?.calendars ?? [])
    .map(group => ({ ...group, calendars: group.calendars.flatMap(entry => shownIn(filter, entry)) }))
    .filter(
      ({ title, calendars: entries }) =>
        textMatches(title, query) || entries.some(({ tenCongViec }) => textMatches(tenCongViec, query)),
    );
  const calendars = yield* withUnsent(held, query);
  if (!copy && !calendars.length) return false;
  const listed = copy ? { from: copy.from, to: copy.to } : null;
  yield* put(updateCalendarState({ calendars, listed, offline }));
  return true;
}

/** A period from an earlier week is reset, so that the list begins with the current week. */
function* leaveFormerWeek() {
  const { filter, chosenIn, calendar } = yield* calendarState();
  const { from, to, fromDate, toDate } = firstFilter();
  if (chosenIn !== from)
    yield* put(
      updateCalendarState({
        filter: { ...filter, from, to, fromDate, toDate },
        chosenIn: from,
        // Without `pageSize`, this load replaces all pages, as they are those of the earlier period.
        calendar: { ...calendar, pageSize: undefined },
      }),
    );
}

const noEntries = { calendar: emptyPage<CalendarEntry>(), calendars: [] };

function* loadList(loadMore: boolean, query: string) {
  yield* leaveFormerWeek();
  // Clears the results of another search, as they would stay if loading fails.
  const isOther = query !== (yield* calendarState()).search;
  yield* put(updateCalendarState({ search: query, ...(isOther && noEntries) }));
  try {
    yield* loadPage(loadMore, query);
  } catch (failure) {
    if (!isNetworkError(failure)) throw failure;
    if (loadMore) yield* put(updateCalendarState({ offline: true }));
    else if (!(yield* showCopy(query, true))) throw failure;
  }
}

export const getListCalendar = sliceWorker(
  CalendarSlice,
  function* ({ loadMore, query = '', onSuccess }: PayloadOf<typeof getListCalendarsV2>) {
    try {
      // On a slow network there is something to see meanwhile.
      if (!(yield* calendarState()).calendars.length) yield* showCopy(query, false);
      yield* loadList(loadMore, query);
    } finally {
      // Called after failures too, so that the caller can load again.
      invokeCallback(onSuccess);
    }
  },
);

/** Sets the filter, whose period is widened to whole weeks, and loads its list. */
export const changeFilter = sliceWorker(
  CalendarSlice,
  function* ({ filter }: PayloadOf<typeof changeFilterV2>) {
    const from = dayOf(filter.from).startOf('week').format(FORMAT);
    const to = dayOf(filter.to).endOf('week').format(FORMAT);
    const chosenIn = firstFilter().from;
    yield* put(updateCalendarState({ filter: { ...filter, from, to }, chosenIn, ...noEntries }));
    yield* saveConfig({ self: filter.self, donViID: filter.donvi });
    yield* loadList(false, (yield* calendarState()).search);
  },
);

export const getHolidays = quietWorker(function* () {
  try {
    const { data: holidays } = yield* call(requests.getHolidays);
    yield* put(updateCalendarState({ holidays }));
  } catch (failure) {
    if ((yield* calendarState()).holidays.length) throw failure;
    const holidays = yield* call(storedHolidays.get);
    yield* put(updateCalendarState({ holidays, holidays_exclude: yield* call(storedExcludes.get) }));
  }
});
