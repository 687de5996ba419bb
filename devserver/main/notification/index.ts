/*
 * Keeps a list of notifications for each person and answers the requests to page through it and
 * mark entries as read. A list is generated from `eventsFor` when it is first needed and then
 * stays in memory, where pushed messages are added at its front. The unread count is handed to
 * `accounts`, and `outside` calls back here for each push.
 */
import { readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';

import type * as app from '@/features/main/notification/requests';

import type { Area, ReplyTo } from '../../area';
import type { Person } from '../../company';
import { day, pick, times, written } from '../../demo';
import { answered } from '../../http';
import { records } from '../../records';
import { eventsFor } from './events';

interface Notification {
  notification_id: number;
  daDoc: boolean;
  thoiGianTao: string;
  /**
   * Path of the icon, such as `icons/icon_news.png`, in line with the open icon route below.
   */
  hinhAnh: string;
  tenNhom: string;
  noiDung: string;
  phanLoai: string;
  duLieu: Record<string, unknown>;
  nhomChucNang_ID: number;
}

const PAGE = 20;

/**
 * Brings ISO text and milliseconds to one scale, so that events of different areas can be
 * compared.
 */
const timeOf = (date: string | number) => new Date(date).getTime();

/** Whether a person's phone listens to a topic of the push service. */
const hears = (person: Person, topic: string) =>
  [
    'all',
    person.maNS,
    person.isBaoVe && person.username,
    person.isNhanVien && 'internal_documents',
    `phongban_${person.phongBanID}`,
    `chinhanh_${person.maChiNhanh}`,
  ].includes(topic);

export const notifications: Area = (accounts, outside) => {
  // Counts across all people, so an id is never used in two lists.
  let lastId = 0;
  // `told` is spread last, so it overrides the defaults.
  const make = (created: string | number, told: Partial<Notification>): Notification => ({
    notification_id: ++lastId,
    daDoc: false,
    hinhAnh: '',
    tenNhom: '',
    noiDung: '',
    phanLoai: '',
    duLieu: {},
    nhomChucNang_ID: 1,
    thoiGianTao: written(created),
    ...told,
  });

  /**
   * Generates a person's notifications: four a day, in turn from each kind of event. Older ones are marked as
   * read.
   */
  const received = (maNS: string) => {
    const account = accounts.of(maNS)!;
    // `concerns` may name a right or a home tile, so both go into one list.
    const has = [...account.person.permissions, ...accounts.tilesOf(account)];
    // `left` holds the events not yet used. It shrinks in the loop below, while the records they
    // came from stay untouched.
    const kinds = eventsFor(accounts, account.person)
      .filter(({ concerns }) => !concerns || has.includes(concerns))
      .map(({ happened, ...kind }) => ({
        ...kind,
        left: happened.map(one => ({ one, at: timeOf(one[0]) })),
      }));
    const hours = [16, 14, 10, 8];
    // Numbers 1 to 4 share `day(-1)` and 5 to 8 share `day(-2)`, while the hours run from 16 down
    // to 8. The list thus goes from newest to oldest.
    const all = times(45, number => {
      const created = day(-Math.ceil(number / 4), pick(hours, number - 1));
      // Each number starts one kind further on and tries the following ones if that kind has no
      // suitable event left.
      for (const turn of kinds.keys()) {
        const { left, picture, concerns: _, ...kind } = pick(kinds, number - 1 + turn);
        // Takes the newest event that is not later than the slot, so nobody is told of something
        // before it happened.
        const last = left.filter(({ at }) => at <= timeOf(created)).sort((a, b) => b.at - a.at)[0];
        if (!last) continue;
        // Removing the event keeps it from being told twice.
        left.splice(left.indexOf(last), 1);
        const [, noiDung, duLieu] = last.one;
        // The notification bears the time of its slot, not that of the event. Numbers up to 6 stay
        // unread.
        return make(created, {
          ...kind,
          noiDung,
          duLieu,
          daDoc: number > 6,
          hinhAnh: `icons/${picture}.png`,
        });
      }
      // No kind had an event early enough. The empty list disappears in `flat`, so a person can
      // have fewer than 45 notifications.
      return [];
    }).flat();
    return records(all, 'notification_id', 404, 'Không tìm thấy thông báo');
  };
  const held = new Map<string, ReturnType<typeof received>>();
  /** Returns a person's notifications, which are generated on first use. */
  const of = (maNS: string) => {
    if (!held.has(maNS)) held.set(maNS, received(maNS));
    return held.get(maNS)!;
  };
  const unread = (maNS: string) => of(maNS).all.filter(({ daDoc }) => !daDoc).length;

  accounts.unread = unread;
  outside.onPush = (topic, title, text, payload: Record<string, any>) => {
    // The group id belongs to the notification itself, so it is taken out of the data. If it is
    // missing, the default of `make` applies.
    const { nhomChucNang_ID, ...duLieu } = payload;
    const { type = '' } = duLieu;
    // The list has a single kind for all bills to approve.
    const kind = ['PXVT', 'PXTP'].includes(type) ? 'approval' : type;
    // Each listener gets a separate notification, with its own id and read mark. `of` first
    // generates a list that does not exist yet, so the push lands in front of the generated ones.
    for (const person of accounts.people) {
      if (hears(person, topic))
        of(person.maNS).all.unshift(
          make(Date.now(), {
            phanLoai: kind,
            tenNhom: title,
            noiDung: text,
            duLieu,
            ...(nhomChucNang_ID && { nhomChucNang_ID }),
          }),
        );
    }
  };

  return {
    open: {
      'GET /office_files/icons/:name': async ({ params, response }) => {
        // `basename` drops any folders from the name: `a/b.png` becomes `b.png`.
        const picture = join(__dirname, '../../../app/assets/images/icon', basename(params.name));
        response.writeHead(200, { 'content-type': 'image/png', 'cache-control': 'max-age=3600' });
        response.end(await readFile(picture));
        return answered;
      },
    },
    routes: {
      'GET /zund/api/notifications': ({ query }, { maNS }): ReplyTo<typeof app.getPage> => ({
        results: of(maNS).page(query, PAGE),
        badgeNumber: unread(maNS),
      }),
      'PUT /zund/api/notifications/read-all': (_call, { maNS }) =>
        of(maNS).all.forEach(notification => (notification.daDoc = true)),
      'PUT /zund/api/notifications/:id/read': ({ params }, { maNS }) => {
        // Searches the caller's own list only, so an id from another person's list is not found.
        of(maNS).find(params.id).daDoc = true;
        return { badgeNumber: unread(maNS) };
      },
    },
  };
};
