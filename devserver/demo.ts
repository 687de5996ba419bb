/** What makes invented records look alike at every start, and near today. */

/** The same pick for the same number, so that the demo looks alike at every start. */
export const pick = <T>(list: readonly T[], number: number): T => list[number % list.length];

export const times = <T>(count: number, make: (number: number) => T): T[] =>
  Array.from({ length: count }, (_, number) => make(number + 1));

/** When the current minute began. What was made up from there is equally old, whichever second the demo started in. */
export const thisMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

const VIETNAM = 7 * 3_600_000;

/** A moment some days from today, which is Vietnam's day, as the back end writes it. */
export const day = (offset: number, hour = 8) => {
  const date = new Date(Date.now() + VIETNAM + offset * 86_400_000);
  date.setUTCHours(hour - 7, 0, 0, 0);
  return date.toISOString();
};

/** "DD/MM/YYYY HH:mm", in Vietnam. */
export function written(date: string | number) {
  const [year, month, dayOfMonth, time] = new Date(new Date(date).getTime() + VIETNAM)
    .toISOString()
    .split(/[-T]/);
  return `${dayOfMonth}/${month}/${year} ${time.slice(0, 5)}`;
}

/** What `written` writes, or a day alone, as epoch milliseconds; NaN for anything else. */
export function moment(text: unknown): number {
  const [, dayOfMonth, month, year, time = '00:00'] =
    /^(\d\d)\/(\d\d)\/(\d{4})(?: (\d\d:\d\d))?$/.exec(String(text)) ?? [];
  return Date.parse(`${year}-${month}-${dayOfMonth}T${time}:00+07:00`);
}

/** Day, month and year as they are in Vietnam. */
export const today = () => written(Date.now()).split(/[/ ]/).slice(0, 3).map(Number);
