/** Helpers for generated records, which are the same at every start, and dated near today. */

/** Picks an entry by number, so that the demo looks the same at every start. */
export const pick = <T>(list: readonly T[], number: number): T => list[number % list.length];

export const times = <T>(count: number, make: (number: number) => T): T[] =>
  Array.from({ length: count }, (_, number) => make(number + 1));

/**
 * Start of the current minute. Times counted from it have the same age, whichever second the demo was started
 * in.
 */
export const thisMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

const VIETNAM = 7 * 3_600_000;

/** ISO date of a time of day in Vietnam, `offset` days from today. */
export const day = (offset: number, hour = 8) => {
  const date = new Date(Date.now() + VIETNAM + offset * 86_400_000);
  date.setUTCHours(hour - 7, 0, 0, 0);
  return date.toISOString();
};

/** Formats a date as "DD/MM/YYYY HH:mm" in Vietnamese time. */
export function written(date: string | number) {
  const [year, month, dayOfMonth, time] = new Date(new Date(date).getTime() + VIETNAM)
    .toISOString()
    .split(/[-T]/);
  return `${dayOfMonth}/${month}/${year} ${time.slice(0, 5)}`;
}

/** Converts "DD/MM/YYYY HH:mm" or "DD/MM/YYYY" to epoch milliseconds; NaN for anything else. */
export function moment(text: unknown): number {
  const [, dayOfMonth, month, year, time = '00:00'] =
    /^(\d\d)\/(\d\d)\/(\d{4})(?: (\d\d:\d\d))?$/.exec(String(text)) ?? [];
  return Date.parse(`${year}-${month}-${dayOfMonth}T${time}:00+07:00`);
}

/** Day, month and year as they are in Vietnam. */
export const today = () => written(Date.now()).split(/[/ ]/).slice(0, 3).map(Number);
