import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';
import dayjs from '@/utils/dates';

import {
  type CalendarEntry,
  type CalendarFilter,
  type CalendarPersonGroup,
  type HolidayItem,
  PREFIX,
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

export const CalendarSlice = featureSlice('Calendar', PREFIX, 'CALENDAR', {
  showFilter: false,
  filter: firstFilter(),
  calendar: emptyPage<CalendarEntry>(),
  /** What the week list shows, by person. */
  calendars: [] as CalendarPersonGroup[],
  prepareData: [] as unknown[],
  listData: [] as unknown[],
  listUsers: [] as unknown[],
  listDataV2: [] as unknown[],
  listChucVu: [] as unknown[],
  lstDV: [] as unknown[],
  lstPB: [] as unknown[],
  listPositions: [] as unknown[],
  holidays: [] as HolidayItem[],
  /** Days, "YYYY-MM-DD", on which no holiday is shown. */
  holidays_exclude: [] as string[],
  listDonViCha: [] as unknown[],
});

export const { updateCalendarState } = CalendarSlice.actions;
