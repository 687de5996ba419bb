/*
 * Answers the daily sales bonus of the sewing teams and records the decision on a day. The stored
 * records hold just id, date and status; `detailsOf` works the amounts out again for each request,
 * from the team sales that the reports use. The id doubles as the distance from today, so
 * `bonusDay` and `detailsOf` must count days alike.
 */
import type * as app from '@/features/approval/bonus/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { sewingTeams, units } from '../company';
import { day, pick, times, written } from '../demo';
import { Refusal } from '../http';
import { records } from '../records';
import { salesOf } from '../report/teamSales';

const APPROVED = 4;

/**
 * A row with zero amounts, used as the base of a team's row and as the start of a branch's sum,
 * where the team fields are null.
 */
const entry = (tenChiNhanh: string, maBoPhan: string | null, tenBoPhan: string | null, thoiGian: string) => ({
  maBoPhan,
  tenChiNhanh,
  tenBoPhan,
  doanhSoKeHoach: 0,
  doanhSoThucHien: 0,
  tongThuong: 0,
  thoiGian,
});

/** Sales of a branch's teams on a day, the same as in the reports. */
const teamsOf = ({ donViID, tenTat }: (typeof units)[number], daysAgo: number) =>
  sewingTeams
    .filter(team => team.donViID === donViID)
    .map(({ phongBanID, tenPhongBan }) => {
      const { keHoach, doanhSo } = salesOf(phongBanID, Date.parse(day(-daysAgo, 0)));
      // No bonus without a plan or below it. A team with plan 1000 and sales 1040 gets 600,000 +
      // 40 × 2500 = 700,000.
      return {
        ...entry(tenTat, String(phongBanID), tenPhongBan, day(-daysAgo, 17)),
        doanhSoKeHoach: keHoach,
        doanhSoThucHien: doanhSo,
        tongThuong: keHoach && doanhSo >= keHoach ? 600_000 + (doanhSo - keHoach) * 2500 : 0,
      };
    });

type Entry = ReturnType<typeof entry>;

/**
 * Needs at least one team, since the time of the sum is taken from the first.
 */
const sumOf = (name: string, teams: Entry[]) =>
  teams.reduce(
    (sum, team) => ({
      ...sum,
      doanhSoKeHoach: sum.doanhSoKeHoach + team.doanhSoKeHoach,
      doanhSoThucHien: sum.doanhSoThucHien + team.doanhSoThucHien,
      tongThuong: sum.tongThuong + team.tongThuong,
    }),
    entry(name, null, null, teams[0].thoiGian),
  );

const bonusDay = (id: number) => ({
  id,
  ngay: day(1 - id),
  trangThai: id < 3 ? 3 : pick([4, 4, 2, 4, 4, 1], id),
});

const detailsOf = (id: number) =>
  units.flatMap(unit => {
    // Record 1 is today, hence `id - 1` days ago. The branch's sum goes ahead of its teams.
    const teams = teamsOf(unit, id - 1);
    return [sumOf(unit.tenTat, teams), ...teams];
  });

/** The production-sales bonus of the last weeks: today's record is number 1, yesterday's number 2. */
export const bonus: Area = () => {
  const days = records(times(45, bonusDay), 'id', 'DSSX_404', 'Không tìm thấy bảng thưởng');
  return {
    routes: {
      'GET /production/api/reward-dssx': ({ query }): ReplyTo<typeof app.getCBCRewardData> => {
        // An id takes precedence over a date. A date without a record isn't an error: it answers
        // null and an empty list.
        const info = query.id
          ? days.find(query.id)
          : days.all.find(({ ngay }) => written(ngay).startsWith(query.ngay));
        return info ? { info, details: detailsOf(info.id) } : { info: null, details: [] };
      },
      'PUT /production/api/reward-dssx/update': withRight('rewardDSSXUpdate', ({ body }) => {
        const record = days.find(body.ID_KhenThuong);
        // Statuses 4 and 1 are final; a record in either can't be decided again.
        if (record.trangThai === APPROVED || record.trangThai === 1) {
          throw new Refusal(409, 'DSSX_409', 'Bảng thưởng đã được xử lý, vui lòng tải lại');
        }
        record.trangThai = body.trangThai;
      }),
    },
  };
};
