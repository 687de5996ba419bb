/*
 * Answers the development server's quality report requests, mostly with figures computed anew from
 * the inspections. A request passes a right check and a unit check, then its handler picks teams
 * from the query or from the units the user may see. Those teams and the days of the period lead
 * to the inspections, which are filtered and turned into totals, error counts, rows by hour,
 * histories or staff lists. Tables and their spreadsheets share the same functions, so both show
 * the same numbers.
 */
import type * as followUp from '@/features/quality/followUp/requests';
import type * as app from '@/features/quality/reports/requests';
import type { getReportEmployeeData } from '@/features/quality/staffReports/requests';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { customers, itemsOf, people, type Person, sewingTeams, units } from '../company';
import { times } from '../demo';
import { answered, type Call, Refusal } from '../http';
import { part, passes } from '../records';
import { colourOfCause, errors, partsOfItem, sewn, stations } from './catalogue';
import {
  dayOf,
  type FoundError,
  type Inspection,
  inspections,
  minuteOf,
  numberOf,
  sewersOf,
  summed,
  type Team,
} from './inspections';
import { reportRights, sees } from './rights';

type Query = Call['query'];

/** Days in the period of a report, up to today. */
const daysOf = ({ tuNgay, denNgay }: Query) => {
  const first = numberOf(tuNgay);
  // A period that reaches into the future ends today, so days still to come add nothing to the
  // report.
  const last = Math.min(numberOf(denNgay), dayOf(Date.now()));
  // Both ends count, and `times` numbers from 1: days 100 to 102 give a length of 3 and the values
  // 100, 101 and 102. A period that starts after its end has a negative length, which becomes an
  // empty list.
  return times(Math.max(0, last - first + 1), number => first + number - 1);
};

/**
 * Both filters must pass. They apply to inspections and also to the catalogue's stations, so the
 * plan in summaryOf covers the same stations as the inspections counted beside it.
 */
const isAsked = ({ type, cumKCS }: Query, loaiKiem: number, station: number | undefined) =>
  passes(cumKCS, station) && passes(type, loaiKiem, 'null');

/** Planned number of garments per line, station and day. */
export const PLAN = 90;

/**
 * Query values are text, so ids are compared as text. An absent or unknown id matches no team and
 * leads to an empty report instead of an error.
 */
const teamsOf = (donViID: string) => sewingTeams.filter(team => String(team.donViID) === donViID);
/**
 * Returns a list like teamsOf, so that a line and a whole unit can go through the same functions.
 */
const teamOf = (phongBanID: string) => sewingTeams.filter(team => String(team.phongBanID) === phongBanID);

const unitsFor = (user: Person) => units.filter(({ donViID }) => sees(user, donViID));

/**
 * Starts from the units the user may see, which keeps reports that name no unit within them.
 */
const teamsFor = (user: Person) => unitsFor(user).flatMap(({ donViID }) => teamsOf(String(donViID)));

/** Sends a spreadsheet as tab-separated text, which office programs can open. */
export const sheet = (response: Call['response'], rows: (string | number)[][]) => {
  response.writeHead(200, { 'content-type': 'application/vnd.ms-excel' });
  // The leading byte order mark lets spreadsheet programs recognise UTF-8, which the Vietnamese
  // headings need. Cells are joined as they are, so they must hold no tabs or line breaks.
  response.end(`\ufeff${rows.map(row => row.join('\t')).join('\n')}`);
  return answered;
};

/**
 * Parts of the shift in the reports, with their first minute of the day. Earlier and later work counts in the
 * first and last part.
 */
export const hours = [
  ['7h30', 0],
  ['9h30', 570],
  ['11h30', 690],
  ['15h', 900],
  ['17h', 1020],
] as const;

/**
 * Gives a number counted from 1, not an index. 10:00 is minute 600, which has reached the starts 0
 * and 570, so the last match is index 1 and the result is 2, the part named 9h30. The start of 0
 * in the first row ensures a match early in the day.
 */
const hourOf = (at: number) => {
  const minute = (at - minuteOf(dayOf(at), 0)) / 60_000;
  return hours.findLastIndex(([, start]) => minute >= start) + 1;
};

/**
 * Expects a number from hourOf, 1 to 5. Anything else would read outside the table and throw.
 */
const nameOfHour = (number: number) => hours[number - 1][0];

/** Rejects requests for another unit from users who may only see reports on their own. */
export const ofSeenUnits =
  (handler: UserHandler): UserHandler =>
  (call, user) => {
    const { donViID, phongBanID } = call.query;
    const asked = donViID || teamOf(phongBanID)[0]?.donViID;
    // The query holds text while `sees` compares ids with ===, hence the conversion. If no unit
    // can be determined, nothing is refused here and the handler decides what to return.
    if (asked && !sees(user, Number(asked)))
      throw new Refusal(403, 'NO_RIGHT', 'Bạn chỉ được xem báo cáo của đơn vị mình');
    return handler(call, user);
  };

export const qcReports: Area = accounts => {
  const { of: inspected } = inspections(accounts);
  // The result is ordered by day and then by team, not strictly by time. It is a new array, so
  // callers may sort it.
  const looksOf = (teams: Team[], query: Query) =>
    daysOf(query).flatMap(day =>
      teams.flatMap(team =>
        inspected(team, day).filter(({ loaiKiem, cumKCS }) => isAsked(query, loaiKiem, cumKCS)),
      ),
    );

  const summaryOf = (teams: Team[], query: Query) => {
    const places = stations.filter(({ id, loaiKiem }) => isAsked(query, loaiKiem, id)).length;
    // A shift is one team on one day with at least one inspection, whatever its type or station,
    // so idle days don't raise the plan. With two matching stations and one team inspected on 5 of
    // 7 days, keHoach is 90 * 2 * 5 = 900.
    const shifts = teams.flatMap(team => daysOf(query).filter(day => inspected(team, day).length)).length;
    return { keHoach: PLAN * places * shifts, ...summed(looksOf(teams, query)) };
  };

  // The extra condition narrows the teams, not the units: a unit left without teams keeps its row,
  // with a plan of 0. The customer summary uses it to pick teams that sew an item for the
  // requested customer.
  const byUnit = (query: Query, user: Person, isOf: (team: Team) => boolean = () => true) =>
    unitsFor(user).map(({ donViID, tenTat }) => ({
      donViID,
      tenDonVi: tenTat,
      ...summaryOf(teamsOf(String(donViID)).filter(isOf), query),
    }));

  const byTeam = (query: Query) =>
    teamsOf(query.donViID).map(team => ({
      phongBanID: team.phongBanID,
      tenBoPhan: team.tenPhongBan,
      ...summaryOf([team], query),
    }));

  // One inspection can bring several errors or none, so the length of this list counts errors, not
  // inspections.
  const errorsIn = (looks: Inspection[]) => looks.flatMap(look => look.errors);

  /** Counts errors by key, most frequent first. */
  const countedBy = <Key extends string | number>(found: FoundError[], keyOf: (error: FoundError) => Key) => {
    const counts = new Map<Key, number>();
    for (const error of found) counts.set(keyOf(error), (counts.get(keyOf(error)) ?? 0) + 1);
    // The sort is stable, so keys with equal counts stay in the order in which they were first
    // found. Keys 4, 7, 7 give [7, 2] and then [4, 1].
    return [...counts].sort(([, a], [, b]) => b - a);
  };

  // Every code found in an inspection must be in the catalogue, as callers read the result's
  // fields without a check and would throw on an unknown one.
  const catalogued = (maLoi: number) => errors.find(error => error.maLoi === maLoi)!;

  const shares = (teams: Team[], query: Query) =>
    countedBy(errorsIn(looksOf(teams, query)), ({ maLoi }) => maLoi).map(([maLoi, soLoi]) => ({
      tenLoi: catalogued(maLoi).tenLoi,
      soLoi,
    }));

  // Rows are grouped by team and sorted by inspection time within it, with one row per error. A
  // repaired error has trangThai 2 and its repair time, an open one 1 and null.
  const historyFor = (teams: Team[], query: Query) =>
    teams.flatMap(team =>
      looksOf([team], query)
        .sort((a, b) => a.at - b.at)
        .flatMap(({ at, errors: found }) =>
          found.map(({ maLoi, tenChiTiet, repaired }) => ({
            tenChiTiet,
            tenLoi: catalogued(maLoi).tenLoi,
            tenBoPhan: team.tenPhongBan,
            thoiGianTao: new Date(at).toISOString(),
            thoiGianSua: repaired ? new Date(repaired).toISOString() : null,
            trangThai: repaired ? 2 : 1,
          })),
        ),
    );

  /** Sewers and inspectors of a team, with the number of garments and errors of each. */
  const staffOf = (team: Team, query: Query) => {
    const looks = looksOf([team], query);
    const { donViID, phongBanID, tenPhongBan } = team;
    // The number must belong to someone in `people`, otherwise reading the name throws.
    const row = (maNS: string, tongKiem: number, soLoi: number) => ({
      maNS,
      hoTen: people.find(person => person.maNS === maNS)!.hoTen,
      tenPhongban: tenPhongBan,
      donViID,
      phongBanID,
      tongKiem,
      soLoi,
    });
    const found = errorsIn(looks);
    // An error may name a sewer who isn't in the line's own list, so both sources are merged and
    // the set removes duplicates. Errors without a sewer count in soLuongLoi but appear in
    // nobody's row.
    const sewers = new Set([
      ...sewersOf(team).map(({ maNS }) => maNS),
      ...found.flatMap(({ maNS }) => maNS ?? []),
    ]);
    const { tongKiem } = summed(looks);
    return {
      total: { soLuongTong: tongKiem, soLuongLoi: found.length },
      // Every garment of a line passes through all its sewers.
      sewers: [...sewers].map(maNS => row(maNS, tongKiem, found.filter(error => error.maNS === maNS).length)),
      inspectors: [...new Set(looks.map(({ kcs }) => kcs))].map(kcs => {
        // Unlike sewers, who are all given the line's total, inspectors are credited only with
        // their own inspections.
        const own = looks.filter(look => look.kcs === kcs);
        return row(kcs, summed(own).tongKiem, errorsIn(own).length);
      }),
    };
  };

  // Without a line, the report covers the whole unit.
  const teamsAsked = ({ donViID, phongBanID }: Query) => (phongBanID ? teamOf(phongBanID) : teamsOf(donViID));

  const hoursOf = (query: Query) => {
    const looks = looksOf(teamsAsked(query), query);
    return hours.map(([tenMocGio], index) => {
      // Adding 1 matches the numbering of hourOf. Only the time of day matters, so several days
      // add up in the same five rows, and parts without inspections keep theirs.
      const { kiemDat, kiemLoi } = summed(looks.filter(({ at }) => hourOf(at) === index + 1));
      return { tenMocGio, kiemDat, kiemLoi };
    });
  };

  // The handlers contain no access checks of their own. These are wrapped around the whole table
  // below, so a route added here gets them too.
  const routes: Record<string, UserHandler> = {
    'GET /zund/api/qc/reports/units': (_, user): ReplyTo<typeof app.getDonViSanXuat> => ({
      results: unitsFor(user).map(unit => part(unit, 'donViID', 'tenTat')),
    }),
    'GET /zund/api/qc/reports/all': ({ query }, user): ReplyTo<typeof app.getTHData> => byUnit(query, user),
    'GET /zund/api/qc/reports/all/errors': ({ query }, user): ReplyTo<typeof app.getReportPieAll> =>
      shares(teamsFor(user), query),
    'GET /zund/api/qc/reports/unit': ({ query }): ReplyTo<typeof app.getTHDataDonVi> => byTeam(query),
    'GET /zund/api/qc/reports/unit/errors': ({ query }): ReplyTo<typeof app.getReportPieDonVi> =>
      shares(teamsOf(query.donViID), query),
    'GET /zund/api/qc/reports/unit/excel': ({ query, response }) =>
      sheet(response, [
        ['Chuyền', 'Kế hoạch', 'Đã kiểm', 'Đạt', 'Lỗi', 'Đã sửa', 'Loại bỏ'],
        ...byTeam(query).map(({ tenBoPhan, keHoach, tongKiem, kiemDat, kiemLoi, daSua, huyBo }) => [
          tenBoPhan,
          ...[keHoach, tongKiem, kiemDat, kiemLoi, daSua, huyBo],
        ]),
      ]),
    'GET /zund/api/qc/reports/team/errors': ({ query }): ReplyTo<typeof app.getReportToMay> =>
      countedBy(errorsIn(looksOf(teamOf(query.phongBanID), query)), ({ maLoi }) => maLoi).map(
        ([maLoi, soLoi]) => {
          const { codeItem, tenLoi, maNguyenNhan, tenNguyenNhan } = catalogued(maLoi);
          // Causes are numbered from 1 but the colours are an array, so cause 1 takes index 0.
          const mauLoi = colourOfCause[maNguyenNhan - 1];
          return { codeItem, tenLoi, soLoi, maLoi, tenNguyenNhan, mauLoi };
        },
      ),
    'GET /zund/api/qc/reports/team/errors/:maLoi': ({ params, query }): ReplyTo<typeof app.getChiTietMaLoi> =>
      countedBy(
        errorsIn(looksOf(teamOf(query.phongBanID), query)).filter(
          ({ maLoi }) => String(maLoi) === params.maLoi,
        ),
        ({ tenChiTiet }) => tenChiTiet,
      ).map(([tenChiTiet, soLoi]) => ({ tenChiTiet, soLoi })),
    'GET /zund/api/qc/reports/hours': ({ query }): ReplyTo<typeof app.getReportHour> => ({
      mocGio: hoursOf(query),
      loi: looksOf(teamsAsked(query), query).flatMap(({ at, errors: found }) =>
        found.map(({ repaired }) => ({
          tenMocLoi: nameOfHour(hourOf(at)),
          mocLoiID: hourOf(at),
          mocSuaID: repaired && hourOf(repaired),
          thoiGianTao: new Date(at).toISOString(),
          thoiGianSua: repaired ? new Date(repaired).toISOString() : undefined,
          trangThai: repaired ? 2 : 1,
        })),
      ),
    }),
    'GET /zund/api/qc/reports/hours/excel': ({ query, response }) =>
      sheet(response, [
        ['Giờ', 'Đạt', 'Lỗi'],
        ...hoursOf(query).map(({ tenMocGio, kiemDat, kiemLoi }) => [tenMocGio, kiemDat, kiemLoi]),
      ]),
    'GET /zund/api/qc/reports/summary': ({ query }, user): ReplyTo<typeof app.getTongHopAll> =>
      byUnit(query, user, ({ phongBanID }) =>
        itemsOf(phongBanID).some(({ tenKhachHang }) => passes(query.khachHang, tenKhachHang)),
      ),
    'GET /zund/api/qc/reports/customers': (): ReplyTo<typeof app.getDSKhachHang> => customers,
    'GET /zund/api/qc/reports/staff': ({ query }, user): ReplyTo<typeof getReportEmployeeData> => {
      // This request calls its type filter loaiKiem while isAsked reads `type`, so it is renamed
      // before the query is passed on.
      const { loaiKiem, ...period } = query;
      const teams = teamsFor(user).map(team => ({
        team,
        ...staffOf(team, { ...period, type: loaiKiem }),
      }));
      return {
        listPhongBan: teams.map(({ team, total }) => ({
          donViID: team.donViID,
          tenDonVi: team.tenTat,
          phongBanID: team.phongBanID,
          tenPhongban: team.tenPhongBan,
          ...total,
        })),
        lstCN: teams.flatMap(({ sewers }) => sewers),
        listKCS: teams.flatMap(({ inspectors }) => inspectors),
      };
    },
    'GET /zund/api/qc/history/unit': ({ query }): ReplyTo<typeof followUp.getDonViData> =>
      historyFor(teamsOf(query.donViID), query),
    'GET /zund/api/qc/history/line': ({ query }): ReplyTo<typeof followUp.getPhongBanData> =>
      historyFor(teamOf(query.phongBanID), query),
    'GET /zund/api/qc/items/of-line': ({ query }): ReplyTo<typeof followUp.getDSChiTiet> =>
      sewn
        .filter(({ phongBanID }) => String(phongBanID) === query.phongBanID)
        .flatMap(({ item }) =>
          partsOfItem(item).map(({ tenChiTiet }) => ({ maHang: item.maHang, tenChiTiet })),
        ),
  };
  // The right check is the outer wrapper and the unit check the inner one.
  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [name, withRight(reportRights, ofSeenUnits(handler))]),
    ),
    holders: { QEL000102: ['qcReportBranch', 'qcDetailsItemBranch'] },
  };
};
