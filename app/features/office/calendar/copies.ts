import { type PhoneCopy, phoneCopy } from '@/store/phoneCopy';
import { storageItem } from '@/utils/storageItem';

import type {
  BookingRoomItem,
  BookingUnitItem,
  CalendarEntry,
  CalendarInvitee,
  CalendarPersonGroup,
  HolidayItem,
  Period,
} from './types';

/** What the phone keeps of the calendar for times without network. */

export const storedInvites = storageItem<CalendarInvitee[]>('calendars_invites', []);
export const storedHolidays = storageItem<HolidayItem[]>('calendars_holidays', []);
export const storedExcludes = storageItem<string[]>('calendars_holidays_exclude', []);

/** The week list as it was last shown. */
export const listCopy = phoneCopy<Period & { calendars: CalendarPersonGroup[] }>('calendars');

/** Highest ID that the server has returned for entries made in the app; newer entries have a higher one. */
const highestId = storageItem('calendars_highest', 0);
export const getHighestId = highestId.get;
export const noteIds = (entries: readonly CalendarEntry[]) =>
  highestId.change(held =>
    entries.reduce((most, { id, source }) => (source === 'mobile' ? Math.max(most, id ?? 0) : most), held),
  );

export const unitCopy = phoneCopy<BookingUnitItem[]>('calendars_units');
/** The meeting rooms of a unit. Which are free only the server knows. */
export function roomCopies(unit: number): PhoneCopy<BookingRoomItem[]> {
  const copy = phoneCopy<BookingRoomItem[]>(`calendars_rooms_${unit}`);
  return {
    ...copy,
    keep: rooms =>
      copy.keep(
        rooms.map(({ id, donViID, tenPhongHop, soGhe_ToiDa }) => ({
          id,
          donViID,
          tenPhongHop,
          soGhe_ToiDa,
        })),
      ),
  };
}
