import { type Area, withRight } from '../area';
import { branches } from '../company';
import { day, pick, times, written } from '../demo';
import { Refusal } from '../http';

const APPROVED = 4;
const TEAMS = 14;

const entry = (tenChiNhanh: string, maBoPhan: string | null, tenBoPhan: string | null, thoiGian: string) => ({
  maBoPhan,
  tenChiNhanh,
  tenBoPhan,
  doanhSoKeHoach: 0,
  doanhSoThucHien: 0,
  tongThuong: 0,
  thoiGian,
});

/** What the teams of a branch sold on a day; a new one has no plan yet. */
const teamsOf = (branch: number, name: string, daysAgo: number) =>
  times(TEAMS, number => {
    const seed = 7 * number + 11 * branch + 3 * daysAgo;
    const planned = number === TEAMS ? 0 : 2400 + 50 * (seed % 17);
    const achieved = number === TEAMS ? 650 : Math.round(planned * (0.88 + 0.015 * (seed % 19)));
    const sewn = day(-daysAgo, 15 + (seed % 3));
    return {
      ...entry(name, `T${branch}${number}`, `Tổ ${number}`, sewn),
      doanhSoKeHoach: planned,
      doanhSoThucHien: achieved,
      tongThuong: planned && achieved >= planned ? 600_000 + (achieved - planned) * 2_500 : 0,
    };
  });

type Entry = ReturnType<typeof entry>;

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
  branches.flatMap(({ tenCN }, branch) => {
    const name = tenCN.replace('Xưởng may ', '');
    const teams = teamsOf(branch + 1, name, id - 1);
    return [sumOf(name, teams), ...teams];
  });

/** The production-sales bonus of the last weeks: today's record is number 1, yesterday's number 2. */
export const bonus: Area = () => {
  const all = times(45, bonusDay);
  return {
    rights: ['rewardDSSXView', 'rewardDSSXUpdate'],
    routes: {
      'GET /production/api/reward-dssx': ({ query }) => {
        const info = all.find(({ id, ngay }) =>
          query.id ? String(id) === query.id : written(ngay).startsWith(query.ngay),
        );
        if (!info && query.id) throw new Refusal(404, 'DSSX_404', 'Không tìm thấy bảng thưởng');
        return info ? { info, details: detailsOf(info.id) } : { info: null };
      },
      'PUT /production/api/reward-dssx/update': withRight('rewardDSSXUpdate', ({ body }) => {
        const record = all.find(({ id }) => id === body.ID_KhenThuong);
        if (!record || record.trangThai === APPROVED || record.trangThai === 1) {
          throw new Refusal(409, 'DSSX_409', 'Bảng thưởng đã được xử lý, vui lòng tải lại');
        }
        record.trangThai = body.trangThai;
      }),
    },
  };
};
