import { featureSlice } from '@/store/featureSlice';
import { emptyPage, type PagedRows } from '@/store/pagedList';
import dayjs from '@/utils/dates';

import type {
  BookingUnitItem,
  CalendarEntry,
  CalendarFilter,
  CalendarPersonGroup,
  DonViItem,
  HolidayItem,
  Period,
  PositionItem,
} from './types';

/** This week and the next are listed; the phone's calendar gets one week more. */
export function firstFilter(today = dayjs()): CalendarFilter {
  const day = (offset: number) => today.startOf('week').add(offset, 'day').format('DD/MM/YYYY');
  return {
    from: day(0),
    to: day(13),
    fromDate: day(0),
    toDate: day(20),
    self: false,
    showBlank: false,
    showBlankOnly: false,
    donvi: null,
    showType: 2,
    showColumn: true,
  };
}

export const CalendarSlice = featureSlice('Calendar', () => ({
  filter: firstFilter(),
  /** The Monday of the week in which the period was set. */
  chosenIn: '',
  /** The entries as the server gave them. */
  calendar: emptyPage() as PagedRows<CalendarEntry>,
  /** What the week list shows, by person. */
  calendars: [] as CalendarPersonGroup[],
  /** Period that `calendars` covers; other days aren't on the phone. */
  listed: null as Period | null,
  lstDV: [] as DonViItem[],
  lstPB: [] as unknown[],
  listPositions: [] as PositionItem[],
  holidays: [] as HolidayItem[],
  /** Days, "YYYY-MM-DD", on which no holiday is shown. */
  holidays_exclude: [] as string[],
  /** The units that own meeting rooms. */
  listDonViCha: [] as BookingUnitItem[],
  /** What the list was last searched for. */
  search: '',
  /** The server couldn't be reached: what is listed dates from before. */
  offline: false,
}));

export const CalendarDetailSlice = featureSlice('CalendarDetail', {}, { creators: 'CalendarDetails' });

export const { updateCalendarState } = CalendarSlice.actions;
