/*
 * Keeps the temperature and humidity checks of the drying rooms and reports which of the day's
 * fixed hours were covered. The list starts with invented checks and then grows through POST and
 * changes through PUT. A check is identified by room, date and hour; isDone looks up that
 * combination both to refuse a second entry and to fill in the two reports.
 */
import type * as app from '@/features/warehouse/smartInventory/dryer/requests';

import type { Area, ReplyTo } from '../../../area';
import { colleaguesAs, presentOf } from '../../../company';
import { day, times } from '../../../demo';
import { Refusal } from '../../../http';
import { records } from '../../../records';
import { rooms } from './room';

/**
 * Hours of the day in Vietnam. The report on marks unpacks them by position, so a change of number
 * or order must be made there too.
 */
const MARKS = [8, 10, 14, 16];
const DAY = 86_400_000;

/** "YYYY-MM-DD", in Vietnam. */
const dateOf = (time: number) => new Date(time + 7 * 3_600_000).toISOString().slice(0, 10);
/**
 * A date without a time is parsed as midnight UTC, so the UTC weekday is right whatever the
 * server's time zone.
 */
const isSunday = (ngay: string) => new Date(ngay).getUTCDay() === 0;

/** Returns who is in charge of the branch's goods on a day. */
const keeperOf = (maCN: string, ngay: string) =>
  presentOf(colleaguesAs('TK', 'TT'), (Date.parse(dateOf(Date.now())) - Date.parse(ngay)) / DAY).find(
    ({ maChiNhanh }) => maChiNhanh === maCN,
  )!;

const invented = () =>
  times(40, ago => dateOf(Date.parse(day(1 - ago))))
    .filter(ngay => !isSunday(ngay))
    .flatMap((ngay, ago) =>
      rooms.flatMap(({ id_PhongSay, maChiNhanh }, room) =>
        MARKS.flatMap((moc, index) => {
          // A mark counts as past once it is more than an hour old: at 10:30 the check of 8
          // exists, that of 10 doesn't yet.
          const isPast =
            Date.parse(`${ngay}T${String(moc).padStart(2, '0')}:00+07:00`) < Date.now() - DAY / 24;
          // Leaves gaps where the sum is a multiple of 11, such as 1 + 3 * 3 + 1, so that the
          // reports also show missed checks.
          return isPast && (ago + 3 * room + index) % 11
            ? [{ id_PhongSay, ngay, moc, by: keeperOf(maChiNhanh, ngay).hoTen, number: ago + index }]
            : [];
        }),
      ),
    )
    .map(({ number, by, ...check }, index) => ({
      id_KiemTraPS: index + 1,
      hoTen: by,
      ...check,
      ghiChu: '',
      nhietDo_KiemTra: 52 + (number % 7),
      doAm_KiemTra: 28 + (number % 5),
    }));

const BASE = '/zund/api/dryer';

/** Checks of temperature and humidity in the drying rooms, at fixed hours. */
export const roomChecks: Area = () => {
  const checks = records(invented(), 'id_KiemTraPS', 'DR_404', 'Không tìm thấy lần kiểm tra');
  const of = (params: Record<string, string>) =>
    checks.all.filter(
      ({ id_PhongSay, ngay }) => id_PhongSay === Number(params.id_PhongSay) && ngay === params.ngay,
    );
  const isDone = (id_PhongSay: number, ngay: string, moc: number) =>
    checks.all.some(check => check.id_PhongSay === id_PhongSay && check.ngay === ngay && check.moc === moc);
  return {
    routes: {
      [`GET ${BASE}/room-checks/:id_PhongSay/:ngay`]: ({ params }): ReplyTo<typeof app.getListHistory> =>
        of(params).map(({ moc, ...check }) => ({ ...check, mocGio_KiemTra: `${moc}h` })),
      [`GET ${BASE}/room-checks/:id_PhongSay/:ngay/:moc`]: ({ params }): ReplyTo<typeof app.getListReports> =>
        of(params)
          .filter(({ moc }) => moc === Number(params.moc))
          .map(({ id_KiemTraPS, nhietDo_KiemTra, doAm_KiemTra, ghiChu }) => ({
            id_KiemTraPS,
            nhietDo_KiemTra,
            doAm_KiemTra,
            ghiChu,
          })),
      // The id and the user's name come after the spread, so the body can't set them.
      [`POST ${BASE}/room-checks`]: ({ body }, { hoTen }) => {
        if (isDone(body.id_PhongSay, body.ngay, body.moc))
          throw new Refusal(400, 'DR_04', 'Mốc giờ này đã có người kiểm tra');
        checks.all.push({ ...body, id_KiemTraPS: checks.newId(), hoTen });
      },
      // The check takes the name of whoever changed it last.
      [`PUT ${BASE}/room-checks/:id`]: ({ params, body }, { hoTen }) => {
        Object.assign(checks.find(params.id), body, { hoTen });
      },
      [`GET ${BASE}/reports/marks/:ngay`]: ({ params }): ReplyTo<typeof app.getBaoCaoMocGio> => ({
        items: rooms.map(({ id_PhongSay, tenPhongSay }) => {
          const [moc8, moc10, moc14, moc16] = MARKS.map(moc =>
            isDone(id_PhongSay, params.ngay, moc) ? 'v' : '',
          );
          return { id_PhongSay, tenPhongSay, moc8, moc10, moc14, moc16 };
        }),
      }),
      [`GET ${BASE}/reports/days/:nam/:thang`]: ({ params }): ReplyTo<typeof app.getBaoCaoThoiGian> => {
        // Day 0 is the last day of the month before. As Date.UTC counts months from 0, the path's
        // 2024 and 02 give 29 February, hence 29 days.
        const days = new Date(Date.UTC(Number(params.nam), Number(params.thang), 0)).getUTCDate();
        return {
          items: rooms.flatMap(({ id_PhongSay, tenPhongSay }) =>
            times(days, date => {
              // The month is used as it stands in the path, so it needs two digits to equal the
              // stored dates.
              const ngay = `${params.nam}-${params.thang}-${String(date).padStart(2, '0')}`;
              // On a Sunday no checks are due, so the total equals what was done: "0/0" or "2/2",
              // against "2/4" on other days.
              const done = MARKS.filter(moc => isDone(id_PhongSay, ngay, moc)).length;
              return {
                id_PhongSay,
                tenPhongSay,
                ngay: Date.parse(`${ngay}T00:00+07:00`),
                hoanThanh: `${done}/${isSunday(ngay) ? done : MARKS.length}`,
              };
            }),
          ),
        };
      },
    },
  };
};
