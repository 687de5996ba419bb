/*
 * Serves mock clock-in data from one in-memory array, which is built when the area is created.
 * Seeded days and new clock-ins share it, so a successful clock call shows up in the list routes.
 * Rows carry a branch for filtering, and told() strips it before they leave.
 */
import type * as app from '@/features/site/timekeeping/requests';
import type { ChamCongItem } from '@/features/site/timekeeping/types';

import type { Area, ReplyTo } from '../area';
import { colleagues, people, type Person, presentOf } from '../company';
import { day } from '../demo';
import { Refusal } from '../http';
import { page } from '../records';

const PAGE = 20;
const MINUTE = 60_000;
const VIETNAM = 7 * 60 * MINUTE;
/**
 * Shifts the moment by seven hours and then reads the UTC date, which gives the Vietnamese day:
 * 18:30 UTC becomes 01:30 and so counts as the next day.
 */
const dayText = (moment: string | number) =>
  new Date(new Date(moment).getTime() + VIETNAM).toISOString().slice(0, 10);
const minutesAfter = (moment: string, minutes: number) =>
  new Date(Date.parse(moment) + minutes * MINUTE).toISOString();

/** A person's working day, `ago` days ago. Today's has no end yet. */
const worked = ({ maNS, maNS_ID, hoTen }: Person, ago: number): ChamCongItem => ({
  maNS,
  hoTen,
  date: dayText(day(-ago)),
  timeIn: minutesAfter(day(-ago, 7), (maNS_ID * 7 + ago * 11) % 34),
  timeOut: ago ? minutesAfter(day(-ago, 16), 30 + ((maNS_ID * 5 + ago * 3) % 50)) : '',
});
/**
 * A bare date parses as UTC midnight, so getUTCDay gives the weekday of the Vietnamese date
 * whatever the machine's time zone.
 */
const isSunday = (ago: number) => new Date(dayText(day(-ago))).getUTCDay() === 0;

type Held = ChamCongItem & { branch: string };
const told = ({ branch, ...record }: Held): ChamCongItem => record;

/** Working hours. The mock back end checks the phone's network, and takes the time from its own clock. */
export const timekeeping: Area = (_, { switches }) => {
  const networks = ['203.0.113.7', '203.0.113.21'];
  // Index 0 is today and 44 the oldest day.
  const records = Array.from({ length: 45 }, (_, ago) => ago)
    .filter(ago => !isSunday(ago))
    .flatMap(ago =>
      presentOf(ago ? people : colleagues, ago).map(person => ({
        ...worked(person, ago),
        branch: person.maChiNhanh,
      })),
    )
    // Today's records only appear once people have arrived.
    .filter(({ timeIn }) => Date.parse(timeIn) <= Date.now());
  // Sorts a copy, because sort works in place and would reorder the shared records. Year-first
  // dates order correctly as text.
  const newestFirst = (rows: Held[]) => [...rows].sort((a, b) => b.date.localeCompare(a.date));
  return {
    routes: {
      'GET /zund/api/timekeeping': ({ query }): ReplyTo<typeof app.getList> => ({
        results: page(
          records.filter(({ branch, date }) => branch === query.maChiNhanh && date === query.date),
          query,
          PAGE,
        ).map(told),
      }),
      'GET /zund/api/timekeeping/mine': ({ query }, { maNS }): ReplyTo<typeof app.getOne> => ({
        results: page(newestFirst(records.filter(record => record.maNS === maNS)), query, PAGE).map(told),
      }),
      'GET /zund/api/timekeeping/networks': (): ReplyTo<typeof app.askAddresses> => ({
        results: networks.map(ip_Wan => ({ ip_Wan })),
      }),
      'GET /zund/api/timekeeping/clock': ({ query: { ip, status } }, { maNS, hoTen, maChiNhanh }) => {
        // The claimed address must be on the list and also match the simulated one.
        if (!networks.includes(ip) || ip !== switches.address)
          throw new Refusal(403, 'CC_403', 'Điện thoại không ở trong mạng của công ty');
        const now = new Date().toISOString();
        const today = records.find(record => record.maNS === maNS && record.date === dayText(now));
        const record = today ?? {
          maNS,
          hoTen,
          date: dayText(now),
          timeIn: '',
          timeOut: '',
          branch: maChiNhanh,
        };
        // A record found above is already in the array, so the assignments below change it in
        // place. Any status other than IN counts as clocking out.
        if (!today) records.push(record);
        // Only the first clock-in and the last clock-out of a day count.
        if (status === 'IN') record.timeIn ||= now;
        else record.timeOut = now;
      },
    },
  };
};
