export const PREFIX = 'app/features/calendar/';

export const CALENDAR_STATE_UPDATE = `${PREFIX}CALENDAR_STATE_UPDATE`;

/** The period the calendar lists and how it lists it. Days are written "DD/MM/YYYY". */
export interface CalendarFilter {
  from: string;
  to: string;
  /** First and last day copied into the phone's own calendar. */
  fromDate: string;
  toDate: string;
  self: boolean;
  showBlank: boolean;
  showBlankOnly: boolean;
  donvi: unknown;
  showType: number;
  showColumn: boolean;
}

/** An item of the work calendar as shown on one day. Moments are epoch milliseconds or date-time texts. */
export interface CalendarEntry {
  /** None while the server doesn't know the entry yet. */
  id: number | null;
  /** 0 on rows that are no entries. */
  idLich: number | null;
  tenCongViec: string;
  note?: string;
  thoiGianBatDau_HienThi: number | string;
  thoiGianKetThuc_HienThi?: number | string | null;
}

export interface CalendarPersonGroup {
  userID: number;
  title: string;
  calendars: CalendarEntry[];
}

export interface HolidayItem {
  /** "YYYY-MM-DD" */
  startDate: string;
  summary: string;
}
