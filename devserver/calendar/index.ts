/*
 * Lists everybody as possible invitees, and the fixed holidays of the year together with those
 * that are worked.
 */
import type * as app from '@/features/home/services';

import type { Area, ReplyTo } from '../area';

/**
 * Read once, when the module loads: a clock set later doesn't move the holidays.
 */
const year = new Date().getFullYear();

/**
 * An entry in `excludes` repeats the `startDate` of one of these, so change both together.
 */
const holidays = [
  { startDate: `${year}-01-01`, summary: 'Tết Dương lịch' },
  { startDate: `${year}-04-30`, summary: 'Ngày Giải phóng miền Nam' },
  { startDate: `${year}-05-01`, summary: 'Ngày Quốc tế Lao động' },
  { startDate: `${year}-09-01`, summary: 'Nghỉ lễ Quốc khánh' },
  { startDate: `${year}-09-02`, summary: 'Quốc khánh' },
];
/** Holidays the factory works on. */
const excludes = [`${year}-09-01`];

export const calendar: Area = accounts => ({
  routes: {
    'GET /zund/api/calendar/invites': (): ReplyTo<typeof app.getAllInvites> =>
      accounts.people.map(({ userID, maNS_ID, maNS, hoTen, tenChucVu }) => ({
        userID,
        maNS_ID,
        maNS,
        hoTen,
        tenChucVu,
      })),
    'GET /zund/api/calendar/holidays-and-excludes': (): ReplyTo<typeof app.getHolidaysAndExcludes> => ({
      holidays,
      excludes,
    }),
  },
});
