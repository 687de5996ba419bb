import type { Dayjs, PluginFunc } from 'dayjs';

const OFFSET_MINUTES = 7 * 60;
const OFFSET = OFFSET_MINUTES * 60_000;
const DAY = 24 * 60 * 60_000;

/** What dayjs keeps inside a date and hands to its plugins. */
interface Inner extends Dayjs {
  $d: Date;
  $y: number;
  $M: number;
  $D: number;
  $W: number;
  $H: number;
  $m: number;
  $s: number;
  $ms: number;
  parse(config: { date: unknown; utc?: boolean; x?: object; args: ArrayLike<unknown> }): void;
  init(): void;
}

/** A text without a zone of its own, such as "2026-05-01T08:00:00", tells Vietnam's time. */
const isWallClock = (date: unknown, format: unknown) =>
  typeof date === 'string' &&
  (typeof format === 'string' ? !/Z|^x$/i.test(format) : /^\d{4}[\d/-]*([T\s][\d:.]*)?$/i.test(date));

/** A moment in milliseconds. With 12 digits, "202605010800" is a day and time. */
const MILLISECONDS = /^(\d{13}|(?!19|20)\d{12})$/;

/** Texts without a format that would be misread: "05/03/2026" is a day in March, "1767000000000" no year 1767. */
function unambiguous(date: unknown) {
  if (typeof date !== 'string') return date;
  if (MILLISECONDS.test(date)) return Number(date);
  return date.replace(/^(\d\d)\/(0\d|1[0-2])\/(\d{4})(?!\d)/, '$3-$2-$1');
}

/**
 * Makes every dayjs date live in Vietnam's time, whatever zone the phone is in: always +07:00, no daylight saving.
 *
 * A date holds Vietnam's wall clock as if it were UTC, and only what goes in and out is shifted. The time-zone
 * plugin of dayjs goes through the phone's own clock instead: abroad it is an hour off around each clock change.
 */
export const vietnamTime: PluginFunc = (_option, DayjsClass, dayjs) => {
  const proto = DayjsClass.prototype as Inner;
  const { parse } = proto;

  proto.parse = function (config) {
    const format = config.args[1];
    const date = format ? config.date : unambiguous(config.date);
    parse.call(this, { ...config, date, utc: true });
    // Made from another date, or read by one of several formats: it holds the wall clock already.
    if (config.x || Array.isArray(format)) return;

    const now = Date.now() + OFFSET;
    if (!isWallClock(date, format)) this.$d = new Date(this.$d.getTime() + OFFSET);
    // A mere time of day is today's.
    else if (typeof format === 'string' && !/[YMDQw]/.test(format))
      this.$d = new Date(now - (now % DAY) + (this.$d.getTime() % DAY));
    this.init();
  };

  proto.init = function () {
    this.$y = this.$d.getUTCFullYear();
    this.$M = this.$d.getUTCMonth();
    this.$D = this.$d.getUTCDate();
    this.$W = this.$d.getUTCDay();
    this.$H = this.$d.getUTCHours();
    this.$m = this.$d.getUTCMinutes();
    this.$s = this.$d.getUTCSeconds();
    this.$ms = this.$d.getUTCMilliseconds();
  };

  proto.valueOf = function () {
    return this.$d.getTime() - OFFSET;
  };
  // dayjs itself asks for "s", the date it may set hours on.
  proto.toDate = function (this: Inner, type?: 's') {
    return new Date(type === 's' ? this.$d : this.valueOf());
  };
  proto.toISOString = function () {
    return this.toDate().toISOString();
  };
  proto.toString = function () {
    return this.toDate().toUTCString();
  };
  proto.utcOffset = () => OFFSET_MINUTES;

  // Plugins such as isoWeek and relativeTime make the second date of a comparison with it.
  Object.assign(dayjs, { utc: dayjs });
};
