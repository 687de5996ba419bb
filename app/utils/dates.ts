import 'dayjs/locale/vi';
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import relativeTime from 'dayjs/plugin/relativeTime';

import { vietnamTime } from './vietnamTime';

export const TimeZoneConfig = { timeZoneName: 'Asia/Ho_Chi_Minh' };

/** From here on every date is read, computed and shown in the app's time zone and in Vietnamese. */
function setDefaultTimeZone(): void {
  dayjs.extend(customParseFormat);
  dayjs.extend(isoWeek);
  dayjs.extend(relativeTime);
  dayjs.extend(vietnamTime);
  dayjs.locale('vi');
}

// Nobody can make a date without loading this module.
setDefaultTimeZone();

export default dayjs;

/** A point in time, mostly used for its day or month. */
export type Day = Dayjs;

/** What a date can be read from. */
export type DateLike = ConfigType;

/** Reads a text written exactly in that format. */
export function parseDate(text: string | null | undefined, format: string): Dayjs | undefined {
  const date = dayjs(text ?? '', format, true);
  return date.isValid() ? date : undefined;
}

/** The empty text when the date is missing or unreadable. The year's token is YYYY: "yyyy" would be printed as it stands. */
export function formatDate(value: ConfigType, format: string): string {
  const date = dayjs(value ?? null);
  return date.isValid() ? date.format(format) : '';
}

/** A day for display: "2026-12-29" from the back end becomes "29/12/2026", any other text stays as it is. */
export const dayText = (told = ''): string =>
  (/^\d{4}-\d\d-\d\d/.test(told) && formatDate(told, 'DD/MM/YYYY')) || told;

/** Whether both fall on one calendar day; a missing date falls on none. */
export const sameDay = (a: ConfigType, b: ConfigType): boolean => dayjs(a ?? null).isSame(b ?? null, 'day');

/** In words, such as "2 giờ"; the empty text when the date is missing or unreadable. */
export function elapsed(since: ConfigType): string {
  const date = dayjs(since ?? null);
  // A server's clock that is a little ahead would tell of the future.
  return date.isValid() ? (date.isAfter(dayjs()) ? dayjs() : date).fromNow(true) : '';
}
