import { type PhoneCopy, phoneCopy } from '@/store/phoneCopy';
import { stored } from '@/utils/stored';

import type {
  BookingRoomItem,
  BookingUnitItem,
  CalendarInvitee,
  CalendarPersonGroup,
  HolidayItem,
  Period,
} from './types';

/** What the phone keeps of the calendar for times without network. */

export const storedInvites = stored<CalendarInvitee[]>('calendars_invites', []);
export const storedHolidays = stored<HolidayItem[]>('calendars_holidays', []);
export const storedExcludes = stored<string[]>('calendars_holidays_exclude', []);

/** The week list as it was last shown. */
export const listCopy = phoneCopy<Period & { calendars: CalendarPersonGroup[] }>('calendars');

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
