import dayjs, { formatDate, parseDate, sameDay, TimeZoneConfig } from './dates';

const MINUTE = 'YYYY-MM-DD HH:mm';

test.each([
  ['2026-05-01T17:00:00Z', '2026-05-02 00:00'],
  ['2026-05-01T23:30:00-05:00', '2026-05-02 11:30'],
  ['2026-05-01T08:00:00.1234567', '2026-05-01 08:00'],
  ['2026-03-08 02:30', '2026-03-08 02:30'],
  ['2026-05-01', '2026-05-01 00:00'],
  ['05/03/2026', '2026-03-05 00:00'],
  ['05/03/2026 08:30', '2026-03-05 08:30'],
  [Date.UTC(2026, 11, 31, 17), '2027-01-01 00:00'],
  [String(Date.UTC(2026, 11, 31, 17)), '2027-01-01 00:00'],
  [String(Date.UTC(1995, 4, 1)), '1995-05-01 07:00'],
  ['202605010800', '2026-05-01 08:00'],
  [new Date(Date.UTC(2026, 11, 31, 16, 59)), '2026-12-31 23:59'],
  ['', ''],
  ['rubbish', ''],
  [null, ''],
  [undefined, ''],
])('%p reads %p in the app', (value, text) => expect(formatDate(value, MINUTE)).toBe(text));

test('computes in the app zone all year, also where the phone changes its clock', () => {
  const clock = new Intl.DateTimeFormat('sv-SE', {
    timeZone: TimeZoneConfig.timeZoneName,
    dateStyle: 'short',
    timeStyle: 'short',
  });
  for (let hour = 0; hour < 366 * 24; hour += 5) {
    const instant = Date.UTC(2026, 0, 1, hour);
    const date = dayjs(instant);
    const midnight = date.startOf('day');
    expect(date.format(MINUTE)).toBe(clock.format(instant));
    expect(date.valueOf()).toBe(instant);
    expect(clock.format(midnight.toDate())).toBe(`${date.format('YYYY-MM-DD')} 00:00`);
    expect(midnight.add(30, 'day').diff(midnight, 'hour')).toBe(30 * 24);
    expect(clock.format(date.endOf('month').add(1, 'ms').toDate())).toMatch(/-01 00:00$/);
  }
});

test('reads texts strictly by their format', () => {
  expect(parseDate('01/05/2026 08:30', 'DD/MM/YYYY HH:mm')?.toISOString()).toBe('2026-05-01T01:30:00.000Z');
  expect(parseDate('05/2026', 'MM/YYYY')?.format(MINUTE)).toBe('2026-05-01 00:00');
  expect(parseDate('06:15', 'HH:mm')?.format(MINUTE)).toBe(`${dayjs().format('YYYY-MM-DD')} 06:15`);
  for (const text of ['31/02/2026', '1/5/2026', '', null])
    expect(parseDate(text, 'DD/MM/YYYY')).toBeUndefined();
});

test('days are those of the calendar, not 24 hours', () => {
  expect(sameDay('2026-05-01T16:59:00Z', '2026-05-01T17:00:00Z')).toBe(false);
  expect(sameDay('2026-05-01T17:00:00Z', '2026-05-02T23:59')).toBe(true);
  expect(sameDay(undefined, undefined)).toBe(false);
});

test('speaks Vietnamese, and weeks begin on Monday', () => {
  expect(formatDate('2026-12-06', 'dddd, D MMMM')).toBe('chủ nhật, 6 tháng 12');
  expect(dayjs('2026-12-06').startOf('week').format('DD/MM')).toBe('30/11');
});
