/*
 * Builds an HTML table of twelve months, in four blocks of three months side by side.
 * `personalPage` groups the entries by day once, and each block then fills a header and one row
 * for each day number. `fill` inserts values as they are, so titles are escaped in `entryText`
 * before markup is added around them.
 */
import { escapeHtml } from '@/platform/webPage';
import dayjs, { type Day, formatDate, sameDay } from '@/utils/dates';

import { entriesByDay, isSunday } from './days';
import type { CalendarEntry } from './types';

/**
 * HTML templates of the page. All placeholders are replaced in a single pass, as a title may contain the name
 * of one.
 */
const PersonalCalendarTemplates = {
  header: `<tr class="head"><th colspan="3">Month1</th><th colspan="3">Month2</th><th colspan="3">Month3</th></tr>`,
  date: `<tr>${[1, 2, 3]
    .map(
      place =>
        `<td style="{style${place}}" class="day">date${place}</td><td style="{style${place}}" class="day">date_week${place}</td><td style="{style${place}}">todo${place}</td>`,
    )
    .join('')}</tr>`,
  contain: `<style>
    body { margin: 0 }
    table { font-size: 11px; min-width: 960px; width: 100% }
    td, th { border: 1px solid #999; padding: 3px 5px; vertical-align: top }
    td { width: 22% }
    .day { white-space: nowrap; width: 1% }
    .head th { background: #2085ef; color: white; font-size: 14px; padding: 6px }
  </style><table>{table}</table>`,
};

/**
 * The group captures names in braces, so `{style1}` is looked up as `style1` and its braces
 * disappear, while `date1` is looked up whole. The braces of the style sheet don't match.
 */
const PLACEHOLDER = /\{(style\d|table)\}|Month\d|date_week\d|date\d|todo\d/g;

/**
 * An empty string is a value and clears its placeholder; a name without a value stays in the text.
 */
const fill = (template: string, values: Record<string, string>) =>
  template.replace(
    PLACEHOLDER,
    (placeholder, braced?: string) => values[braced ?? placeholder] ?? placeholder,
  );

export const monthLabel = (month: Day) => month.format('[Tháng] M/YYYY');

function styleOf(day: Day | undefined): string {
  // Sunday is tested first, so a Sunday that is also today stays red. Places without a day are
  // white.
  if (day && isSunday(day)) return 'color: white;background-color: red;';
  const isToday = day !== undefined && sameDay(day, dayjs());
  return `color: black;background-color: ${isToday ? 'yellow' : 'white'};`;
}

function entryText({
  thoiGianBatDau_HienThi: start,
  thoiGianKetThuc_HienThi: end,
  tenCongViec,
}: CalendarEntry) {
  const title = escapeHtml(tenCongViec ?? '');
  if (start == null) return title;
  // The difference is cut to whole hours: 08:00 to 09:30 gives `08:00(1 giờ)`. A missing end
  // counts as 0 hours.
  const hours = end == null ? 0 : dayjs(end).diff(start, 'hour');
  return `${formatDate(start, 'HH:mm')}(${hours} giờ): ${title}`;
}

function weekday(day: Day | undefined): string {
  const name = day?.format('dddd') ?? '';
  return name.charAt(0).toUpperCase() + name.slice(1);
}

/** Each number of a day in three months side by side; the shorter ones leave their last places empty. */
function block(months: Day[], entriesOn: (day: Day) => CalendarEntry[]): string {
  // Appends the place of the month, counted from 1, to the name: the second month's `date` becomes
  // `date2`, as in the template.
  const byMonth = (name: string, valueOf: (month: Day) => string) =>
    Object.fromEntries(months.map((month, index) => [`${name}${index + 1}`, valueOf(month)]));
  const line = (number: number) => {
    // Tested before the date is set, since day 31 of a month with 30 days would run over into the
    // next month and show its entries here.
    const dayIn = (month: Day) => (number > month.daysInMonth() ? undefined : month.date(number));
    return fill(PersonalCalendarTemplates.date, {
      ...byMonth('style', month => styleOf(dayIn(month))),
      ...byMonth('date', month => (dayIn(month) ? String(number) : '')),
      ...byMonth('date_week', month => weekday(dayIn(month))),
      ...byMonth('todo', month => {
        const day = dayIn(month);
        return day ? entriesOn(day).map(entryText).join('</br>') : '';
      }),
    });
  };
  // The longest of the three months sets the number of rows, so its last days aren't cut off.
  const longest = Math.max(...months.map(month => month.daysInMonth()));
  const lines = Array.from({ length: longest }, (_, index) => line(index + 1));
  return fill(PersonalCalendarTemplates.header, byMonth('Month', monthLabel)) + lines.join('');
}

/** Twelve months as one page, three side by side. */
export function personalPage(months: Day[], entries: readonly CalendarEntry[]): string {
  const entriesOn = entriesByDay(entries);
  const blocks = [0, 3, 6, 9].map(first => block(months.slice(first, first + 3), entriesOn));
  return fill(PersonalCalendarTemplates.contain, { table: blocks.join('') });
}
