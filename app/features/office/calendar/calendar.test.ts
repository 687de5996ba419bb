/*
 * Checks the calendar's logic without rendering: splitting entries into daily pieces, keeping the
 * week list up to date, proposing times, turning forms into records, and building the page of a
 * person's year. Small helpers build entries from local times and turn pieces into short strings,
 * so that expectations read like the calendar itself. Apart from the test of refused series, which
 * counts from today, the dates given are fixed, since the results depend on weekdays.
 */
import { startingAt } from '@/components/dates/startingAt';
import { startFeatures } from '@/features';
import dayjs from '@/utils/dates';

import { dayRows, daysFrom, formatDuration, labelOf, proposedStart, weekStarts } from './days';
import { formOf, lasting, lengths, proposedTimes, recordOf, refusalsOfEntry } from './form';
import { personalPage } from './personalPage';
import { firstFilter } from './slice';
import { splitCalendarEntry } from './split';
import { type CalendarEntry, TODO } from './types';
import { shownIn, weekList, withEntry, withoutEntry } from './weekList';

beforeAll(startFeatures);

const at = (text: string) => dayjs(text).valueOf();
const binh = { userID: 7, hoTen: 'Lê Văn Bình', tenChucVu: 'Tổ trưởng' };
/**
 * An entry of kind 0 by one person that doesn't repeat; `more` overrides any of it.
 */
const entry = (start: string, end: string, more: Partial<CalendarEntry> = {}): CalendarEntry => ({
  id: 1,
  idLich: 1,
  loai: 0,
  tieuDe: 'Họp',
  tenCongViec: 'Họp',
  userThucHien: binh,
  thoiGianBatDau: at(start),
  thoiGianKetThuc: at(end),
  ...more,
});
/**
 * Gives, for example, "15/12 07:30-17:30 (Ngày 2/3)". The end bears no date, so a piece that runs
 * past midnight seems to end before it starts, as in 18:20-02:20.
 */
const shown = (pieces: CalendarEntry[]) =>
  pieces.map(({ thoiGianBatDau_HienThi: from, thoiGianKetThuc_HienThi: to, note = '' }) =>
    `${dayjs(from).format('DD/MM HH:mm')}-${dayjs(to).format('HH:mm')} ${note}`.trim(),
  );

// The period covers two weeks from Monday, and toDate lies a week further. Sunday still belongs to
// the week it closes: the 20th gives the 14th, and only the 21st moves on.
test.each([
  ['2026-12-16', '14/12/2026', '27/12/2026', '03/01/2027'],
  ['2026-12-20', '14/12/2026', '27/12/2026', '03/01/2027'],
  ['2026-12-21', '21/12/2026', '03/01/2027', '10/01/2027'],
])('on %s the calendar starts with the week of %s', (today, monday, to, toDate) =>
  expect(firstFilter(dayjs(today))).toMatchObject({ from: monday, to, fromDate: monday, toDate }),
);

/**
 * As an end, nextSunday is midnight at the beginning of the 27th, so splitting doesn't reach an
 * entry at 08:00 that day.
 */
const [monday, tuesday, nextSunday] = ['2026-12-14', '2026-12-15', '2026-12-27'].map(day => dayjs(day));
const todo = (minutes: number) => ({ loai: TODO, thoiGianLam1Ngay: minutes });
// Pieces are numbered over the whole entry, so a list from the 15th begins with 2/3. Ordinary
// entries fill 07:30-17:30 on the days between. A to-do instead takes thoiGianLam1Ngay minutes a
// day: 240 from 08:00 end at 12:00, and 480 from 18:20 end at 02:20. It skips a Sunday without
// counting it unless it began on one, and its last piece is cut at the entry's end: 60 minutes
// from 07:30 stop at 08:00. Pieces before the first listed day may be returned, as with 02/11.
test.each([
  [
    'several days, of which the first is not listed',
    entry('2026-12-14T14:00', '2026-12-16T09:00'),
    tuesday,
    ['15/12 07:30-17:30 (Ngày 2/3)', '16/12 07:30-09:00 (Ngày 3/3)'],
  ],
  [
    'a to-do over a Sunday',
    entry('2026-12-19T08:00', '2026-12-21T17:00', todo(240)),
    monday,
    ['19/12 08:00-12:00 (Ngày 1/2)', '21/12 07:30-11:30 (Ngày 2/2)'],
  ],
  [
    'a to-do that begins on a Sunday and ends early',
    entry('2026-12-20T08:00', '2026-12-22T08:00', todo(60)),
    monday,
    ['20/12 08:00-09:00 (Ngày 1/3)', '21/12 07:30-08:30 (Ngày 2/3)', '22/12 07:30-08:00 (Ngày 3/3)'],
  ],
  [
    'a to-do given in the evening',
    entry('2026-12-15T18:20', '2026-12-16T18:20', todo(480)),
    monday,
    ['15/12 18:20-02:20 (Ngày 1/2)', '16/12 07:30-15:30 (Ngày 2/2)'],
  ],
  [
    'a to-do that ends before the working day',
    entry('2026-12-15T18:20', '2026-12-16T06:00', todo(480)),
    monday,
    ['15/12 18:20-02:20 (Ngày 1/2)', '16/12 00:00-06:00 (Ngày 2/2)'],
  ],
  [
    'a to-do of one day, listed or not',
    entry('2026-11-02T08:00', '2026-11-02T17:00', todo(90)),
    monday,
    ['02/11 08:00-09:30'],
  ],
  [
    'every week, but not on the last day',
    entry('2026-12-13T08:00', '2026-12-13T09:00', { lapLai: 2, ketThucLapLai: at('2026-12-27') }),
    monday,
    ['13/12 08:00-09:00', '20/12 08:00-09:00'],
  ],
  [
    'a night, by its real times',
    entry('2026-12-15T22:00', '2026-12-16T06:00'),
    monday,
    ['15/12 22:00-00:00 (Ngày 1/2)', '16/12 00:00-06:00 (Ngày 2/2)'],
  ],
  [
    'a late shift',
    entry('2026-12-15T17:00', '2026-12-16T02:00'),
    monday,
    ['15/12 17:00-00:00 (Ngày 1/2)', '16/12 00:00-02:00 (Ngày 2/2)'],
  ],
  ['until midnight', entry('2026-12-15T19:00', '2026-12-16T00:00'), monday, ['15/12 19:00-00:00']],
  ['an unknown kind', entry('2026-12-15T08:00', '2026-12-15T09:00', { loai: 2 }), monday, []],
])('an entry is shown: %s', (_name, row, from, pieces) =>
  expect(shown(splitCalendarEntry(row, from, nextSunday))).toEqual(pieces),
);

test('skips Sundays in a daily series, unless it began on one', () => {
  const daily = (start: string) =>
    splitCalendarEntry(entry(`${start}T08:00`, `${start}T09:00`, { lapLai: 1 }), monday, nextSunday);
  // From Monday 14 to Saturday 26 there are 13 days, less Sunday 20. Begun on that Sunday, the
  // series keeps it and has seven days up to the 26th.
  expect(daily('2026-12-14')).toHaveLength(12);
  expect(daily('2026-12-20')).toHaveLength(7);
});

const period = { from: '14/12/2026', to: '27/12/2026' };

test('includes the last day of the period and of a series in the week list, and nothing beyond', () => {
  // The series ends at midnight on the 16th, yet the piece at 08:00 that day must appear: shownIn
  // counts last days in full, unlike splitCalendarEntry. The 12th lies before the period and is
  // left out.
  const daily = { lapLai: 1, ketThucLapLai: at('2026-12-16') };
  expect(shown(shownIn(period, entry('2026-12-12T08:00', '2026-12-12T09:00', daily)))).toEqual([
    '14/12 08:00-09:00',
    '15/12 08:00-09:00',
    '16/12 08:00-09:00',
  ]);
  // Falls on the last day of the period and has no server ID, so its pieces must carry the localID
  // by which they can be found again.
  const sunday = entry('2026-12-27T08:00', '2026-12-27T09:00', { id: null, localID: 5, lapLai: 3 });
  expect(shownIn(period, sunday)).toMatchObject([{ id: null, localID: 5 }]);
});

test('shows a repeated entry in the listed weeks, however long ago it began', () => {
  const since = (start: string, end: string, lapLai: number) =>
    shown(shownIn({ from: '14/12/2026', to: '16/12/2026' }, entry(start, end, { lapLai })));
  // The 14th has no piece from midnight, because the night before would have begun on Sunday 13,
  // which this series skips. The rest of the last night falls on the 17th, outside the period.
  expect(since('2023-01-02T22:00', '2023-01-03T06:00', 1)).toEqual([
    '14/12 22:00-00:00 (Ngày 1/2)',
    '15/12 00:00-06:00 (Ngày 2/2)',
    '15/12 22:00-00:00 (Ngày 1/2)',
    '16/12 00:00-06:00 (Ngày 2/2)',
    '16/12 22:00-00:00 (Ngày 1/2)',
  ]);
  // A monthly series returns on the 15th, and its second day follows on the 16th.
  expect(since('2024-01-15T08:00', '2024-01-16T10:00', 3)).toEqual([
    '15/12 08:00-17:30 (Ngày 1/2)',
    '16/12 07:30-10:00 (Ngày 2/2)',
  ]);
  // Longer than the time until it comes again.
  expect(since('2026-12-14T08:00', '2026-12-16T10:00', 1)).toHaveLength(3);
});

test('replaces all days of a changed entry, in everybody’s calendar', () => {
  const an = { userID: 8, hoTen: 'An' };
  const long = entry('2026-12-15T08:00', '2026-12-17T09:00');
  // The same entry stands in two people's calendars, with three pieces each. The one with ID 0 and
  // unreadable times must be dropped without a group of its own.
  const list = weekList([long, { ...long, userThucHien: an }, { ...entry('', ''), id: 0 }], period);
  expect(list.map(({ calendars }) => calendars.length)).toEqual([3, 3]);

  // Made from a piece in the first calendar and shortened to one day, it must replace all three
  // pieces in both.
  const short = { ...list[0].calendars[1], tenCongViec: 'Ngắn', thoiGianKetThuc: at('2026-12-15T09:00') };
  const changed = withEntry(list, short, period);
  expect(changed.map(({ calendars }) => shown(calendars))).toEqual([
    ['15/12 08:00-09:00'],
    ['15/12 08:00-09:00'],
  ]);
  // The change came with the first person's userThucHien, but the second calendar has to keep its
  // own.
  expect(changed[1].calendars[0].userThucHien).toBe(an);
  // Two unsent entries share the ID null and differ only in localID.
  const others = [
    { id: null, localID: 3 },
    { id: null, localID: 4 },
  ].map(key => ({ ...long, ...key }));
  const more = others.reduce((held, other) => withEntry(held, other, period), changed);
  // One piece of the short entry and three of each unsent one make seven; removing the first
  // leaves four. Matching on the null ID would remove both and leave one.
  expect(withoutEntry(more, others[0])[0].calendars).toHaveLength(4);
  // The person's group stays in the list even when its last entry goes.
  expect(withoutEntry(more, { id: 1, localID: null })[1].calendars).toEqual([]);
});

// Before 17:30 the current time of day is carried over to the pressed day. From 17:30 on, exactly
// then included, it becomes 07:30, and today gives way to tomorrow.
test.each([
  ['2026-12-16T10:20', '2026-12-16', '16/12 10:20'],
  ['2026-12-16T17:45', '2026-12-16', '17/12 07:30'],
  ['2026-12-16T17:30', '2026-12-18', '18/12 07:30'],
  ['2026-12-16T10:20', '2026-12-18', '18/12 10:20'],
])('at %s a tap on %s proposes %s', (now, day, proposed) =>
  expect(proposedStart(dayjs(day), dayjs(now)).format('DD/MM HH:mm')).toBe(proposed),
);

// Minutes go up to the next quarter: 09:07 gives 09:15, and 23:50 gives midnight. A full hour such
// as 09:00 moves on to the next, while 07:30, which proposedStart gives for a morning, stays.
// 17:31 passes to the next morning instead of 17:45.
test.each([
  ['2026-12-16T09:00', '16/12 10:00'],
  ['2026-12-16T09:07', '16/12 09:15'],
  ['2026-12-16T09:46', '16/12 10:00'],
  ['2026-12-16T17:20', '16/12 17:30'],
  ['2026-12-16T17:31', '17/12 07:30'],
  ['2026-12-16T23:50', '17/12 00:00'],
  ['2026-12-16T07:30', '16/12 07:30'],
])('opened at %s the form begins at %s, for an hour', (base, proposed) => {
  const { start, end } = proposedTimes(dayjs(base));
  expect(start.format('DD/MM HH:mm')).toBe(proposed);
  expect(end.diff(start, 'minute')).toBe(60);
});

// Moving only the day keeps the four hours. A new time of day puts the end one hour after the
// start, whether or not the day changes too.
test.each([
  ['another day', '2026-12-18T07:30', '18/12 11:30'],
  ['another time', '2026-12-16T13:30', '16/12 14:30'],
  ['both', '2026-12-18T13:30', '18/12 14:30'],
])('a meeting of four hours that is moved to %s', (_, start, end) => {
  const { start: from, end: to } = formOf(entry('2026-12-16T07:30', '2026-12-16T11:30'), monday);
  expect(startingAt({ start: from, end: to }, dayjs(start)).end.format('DD/MM HH:mm')).toBe(end);
});

test('moves a reminder with the start, and sends nothing for fields that couldn’t be loaded', () => {
  const held = entry('2026-12-16T10:00', '2026-12-16T11:00', {
    thongBao1: at('2026-12-16T09:45'),
    diaDiem: 'Kho',
  });
  // The reminder at 09:45 precedes the start by 15 minutes. The chosen length moves the start to
  // 13:30, so the reminder must follow to 13:15.
  const form = { ...formOf(held, monday), ...lasting(dayjs('2026-12-16T10:00'), lengths[7]) };
  expect(recordOf(form, held)).toMatchObject({
    id: 1,
    diaChi: 'Kho',
    batDau: '16/12/2026 13:30',
    thongBao1: '16/12/2026 13:15',
    invites: undefined,
    roomID: undefined,
  });
  // A new entry has no unknown parts, so the same form now sends an empty list and null instead of
  // undefined.
  expect(recordOf(form, undefined)).toMatchObject({ id: null, invites: [], roomID: null });
});

test('rejects a series that ends in the past or before it begins', () => {
  const form = { ...formOf(undefined, dayjs()), title: 'Họp', repeat: 1, start: dayjs().add(9, 'day') };
  // Counts days from today, while the entry begins in nine. Yesterday breaks both rules and is
  // reported as past, day 8 comes before the start, and day 9, the start itself, is accepted.
  const refusal = (days: number) =>
    refusalsOfEntry({ ...form, end: form.start, repeatEnd: dayjs().add(days, 'day') }).repeatEnd;
  expect([-1, 8, 9].map(refusal)).toEqual([
    'Ngày kết thúc lặp lại đã qua',
    'Ngày kết thúc lặp lại không được trước ngày bắt đầu',
    undefined,
  ]);
});

// 90 minutes split into 1 hour and a rest of 30. Parts that are zero are left out, so equal times
// give an empty text, for which timeText omits the brackets.
test.each([
  ['07:30', '09:00', "1h30'"],
  ['07:30', '08:15', "45'"],
  ['07:30', '09:30', '2h'],
  ['07:30', '07:30', ''],
])('from %s to %s it takes %s', (start, end, length) =>
  expect(formatDuration(at(`2026-12-16T${start}`), at(`2026-12-16T${end}`))).toBe(length),
);

test('days bear the names of Sundays, holidays and the founding day', () => {
  const holidays = ['2026-09-02', '2026-09-06', '2026-11-22'].map(startDate => ({
    startDate,
    summary: 'Lễ',
  }));
  // Excluding a day removes the holiday's name but not "Chủ nhật". 22/11 is decided first, so
  // neither the Sunday nor the holiday on it shows.
  const label = (day: string, excluded: string[] = []) => labelOf(dayjs(day), { holidays, excluded });
  expect(label('2026-09-02')).toBe('Lễ');
  expect(label('2026-09-06')).toBe('Chủ nhật - Lễ');
  expect(label('2026-09-06', ['2026-09-06'])).toBe('Chủ nhật');
  expect(label('2026-11-22')).toBe('Ngày thành lập QEL');
});

test('shows two days in a row, Sundays alone, and Tuesdays always on the right', () => {
  const rows = (first: string, count: number) =>
    dayRows(daysFrom(dayjs(first), count)).map(row => row.map(day => day?.date()));
  // The place in a row follows from the weekday, not from the index: a list that starts on Tuesday
  // 1 gets an empty left place.
  expect(rows('2026-12-14', 7)).toEqual([[14, 15], [16, 17], [18, 19], [20]]);
  expect(rows('2026-12-01', 6)).toEqual([[undefined, 1], [2, 3], [4, 5], [6]]);
  expect(weekStarts(period).map(day => day.date())).toEqual([14, 21]);
});

test('escapes titles on the page with a person’s year', () => {
  const months = Array.from({ length: 12 }, (_, index) => dayjs('2026-12-01').add(index, 'month'));
  // The first title holds `$&`, which String.replace would expand in a replacement text, and words
  // shaped like placeholders; they must come out literally. The second must not become markup.
  const titles = ['todo2 date2 $& {style1}', '<script>alert(1)</script>'];
  const entries = titles.flatMap(tenCongViec =>
    shownIn(period, entry('2026-12-16T08:00', '2026-12-16T09:45', { tenCongViec })),
  );
  const page = personalPage(months, entries);
  expect(page).toContain(
    '>08:00(1 giờ): todo2 date2 $&#38; {style1}</br>08:00(1 giờ): &#60;script&#62;alert(1)&#60;/script&#62;<',
  );
  // One heading for each month. The year from Tuesday, 1 December 2026 has 365 days, so only
  // Tuesday occurs 53 times and Wednesday 52.
  expect(page.match(/<th/g)).toHaveLength(12);
  expect(page.match(/Thứ tư/g)).toHaveLength(52);
});
