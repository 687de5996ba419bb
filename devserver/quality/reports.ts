import type * as followUp from '@/features/quality/followUp/services';
import type * as app from '@/features/quality/reports/services';
import type { QCSummary } from '@/features/quality/reports/types';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { colleagues, customers, type Person, sewingTeams, units } from '../company';
import { pick, times, written } from '../demo';
import { answered, type Call, type Handler, Refusal } from '../http';
import { passes } from '../records';
import { errors, stations } from './catalogue';
import { notedErrors, partsOfItem, sewn } from './qcLine';
import { reportRights, sees } from './rights';

type Query = Call['query'];
type Team = (typeof sewingTeams)[number];

const DAY = 86_400_000;

/** Days since 1970 of "DD/MM/YYYY". */
const numberOf = (day: string) => {
  const [date, month, year] = day.split('/').map(Number);
  return Date.UTC(year, month - 1, date) / DAY;
};

/** The working days of a report until today; no line sews on Sundays. */
const workingDays = ({ tuNgay, denNgay }: Query) => {
  const first = numberOf(tuNgay);
  const last = Math.min(numberOf(denNgay), numberOf(written(Date.now()).slice(0, 10)));
  return times(Math.max(0, last - first + 1), number => first + number - 1).filter(
    day => new Date(day * DAY).getUTCDay() !== 0,
  );
};

const nothing: QCSummary = { keHoach: 0, tongKiem: 0, kiemDat: 0, kiemLoi: 0, daSua: 0, huyBo: 0 };

const sum = (summaries: QCSummary[]) =>
  summaries.reduce((total, summary) => {
    const next = { ...total };
    for (const name of Object.keys(nothing) as (keyof QCSummary)[]) next[name] += summary[name];
    return next;
  }, nothing);

/** What a line brought on a day, at one station or all, in one kind of inspection or both. */
function figuresOf({ phongBanID }: Team, day: number, { type, cumKCS }: Query): QCSummary {
  const asked = stations.filter(
    ({ id, loaiKiem }) => (!cumKCS || String(id) === cumKCS) && (!type || String(loaiKiem) === type),
  );
  return sum(
    asked.map(({ id }) => {
      const seed = phongBanID + day + id;
      const tongKiem = 60 + ((seed * 7) % 35);
      const huyBo = seed % 11 === 0 ? 1 : 0;
      const kiemLoi = (seed * 5) % 6;
      return {
        keHoach: 90,
        tongKiem,
        huyBo,
        kiemLoi,
        daSua: Math.max(0, kiemLoi - 1),
        kiemDat: tongKiem - kiemLoi - huyBo,
      };
    }),
  );
}

const summaryOf = (teams: Team[], query: Query) =>
  sum(workingDays(query).flatMap(day => teams.map(team => figuresOf(team, day, query))));

const teamsOf = (donViID: string) => sewingTeams.filter(team => String(team.donViID) === donViID);

const unitsFor = (user: Person) => units.filter(({ donViID }) => sees(user, donViID));

const byUnit = (query: Query, user: Person, isAsked: (team: Team) => boolean = () => true) =>
  unitsFor(user).map(({ donViID, tenTat }) => ({
    donViID,
    tenDonVi: tenTat,
    ...summaryOf(teamsOf(String(donViID)).filter(isAsked), query),
  }));

const byTeam = (query: Query) =>
  teamsOf(query.donViID).map(team => ({
    phongBanID: team.phongBanID,
    tenBoPhan: team.tenPhongBan,
    ...summaryOf([team], query),
  }));

/** The errors that were found, the most frequent first. */
const shares = ({ kiemLoi }: QCSummary) =>
  [0.34, 0.26, 0.18, 0.13, 0.09]
    .map((part, place) => ({
      tenLoi: errors[place * 3].tenLoi,
      soLoi: Math.round(kiemLoi * part),
    }))
    .filter(({ soLoi }) => soLoi);

/** A spreadsheet, as text that office programs open. */
export const sheet = (response: Call['response'], rows: (string | number)[][]) => {
  response.writeHead(200, { 'content-type': 'application/vnd.ms-excel' });
  response.end(`\ufeff${rows.map(row => row.join('\t')).join('\n')}`);
  return answered;
};

const exportUnit: Handler = ({ query: { type, ...query }, response }) =>
  sheet(response, [
    ['Chuyền', 'Kế hoạch', 'Đã kiểm', 'Đạt', 'Lỗi', 'Đã sửa', 'Loại bỏ'],
    ...byTeam(type === 'null' ? query : { ...query, type }).map(
      ({ tenBoPhan, keHoach, tongKiem, kiemDat, kiemLoi, daSua, huyBo }) => [
        tenBoPhan,
        ...[keHoach, tongKiem, kiemDat, kiemLoi, daSua, huyBo],
      ],
    ),
  ]);

/** What was found on a line that day, in the order of the hours. */
function historyOf({ phongBanID, tenPhongBan }: Team, date: string) {
  const [day, month, year] = date.split('/');
  const at = (minutes: number) =>
    `${year}-${month}-${day}T${[Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':')}:00`;
  const parts = partsOfItem(sewn.find(held => held.phongBanID === phongBanID)!.item);
  const seed = phongBanID + numberOf(date);
  return times(5 + (seed % 6), number => {
    const found = 455 + 47 * number + (seed % 13);
    const isRepaired = (seed + number) % 4 > 0;
    return {
      idKiem: 100 * phongBanID + number,
      thoiGianTao: at(found),
      thoiGianSua: isRepaired ? at(found + 12 + 5 * (number % 4)) : null,
      tenBoPhan: tenPhongBan,
      tenChiTiet: pick(parts, seed + number).tenChiTiet,
      tenLoi: pick(errors, seed + 3 * number).tenLoi,
      trangThai: isRepaired ? 2 : 1,
    };
  });
}

const ofSeenUnits =
  (handler: UserHandler): UserHandler =>
  (call, user) => {
    const { donViID } = call.query;
    if (donViID && !sees(user, Number(donViID)))
      throw new Refusal(403, 'NO_RIGHT', 'Bạn chỉ được xem báo cáo của đơn vị mình');
    return handler(call, user);
  };

export const qcReports: Area = accounts => {
  const historyFor = (teams: Team[], { tuNgay }: Query) =>
    teams.flatMap(team => [
      ...historyOf(team, tuNgay),
      ...notedErrors(accounts).filter(
        ({ phongBanID, thoiGianTao }) =>
          phongBanID === team.phongBanID && written(thoiGianTao).startsWith(tuNgay),
      ),
    ]);
  const routes: Record<string, UserHandler> = {
    'GET /zund/api/qc/reports/units': (_, user): ReplyTo<typeof app.getUnits> => ({
      results: unitsFor(user).map(unit => ({
        ...unit,
        phongBan: teamsOf(String(unit.donViID)).map(({ phongBanID, maDonVi, tenPhongBan }) => ({
          phongBanID,
          maDonVi,
          tenBoPhan: tenPhongBan,
        })),
      })),
    }),
    'GET /zund/api/qc/reports/all': ({ query }, user): ReplyTo<typeof app.getAll> => byUnit(query, user),
    'GET /zund/api/qc/reports/all/errors': ({ query }, user): ReplyTo<typeof app.getErrorsOfAll> =>
      shares(
        summaryOf(
          unitsFor(user).flatMap(({ donViID }) => teamsOf(String(donViID))),
          query,
        ),
      ),
    'GET /zund/api/qc/reports/unit': ({ query }): ReplyTo<typeof app.getOfUnit> => byTeam(query),
    'GET /zund/api/qc/reports/unit/errors': ({ query }): ReplyTo<typeof app.getErrorsOfUnit> =>
      shares(summaryOf(teamsOf(query.donViID), query)),
    'GET /zund/api/qc/reports/unit/excel': exportUnit,
    // Each customer has some of the lines.
    'GET /zund/api/qc/reports/summary': ({ query }, user): ReplyTo<typeof app.getSummary> =>
      byUnit(query, user, ({ phongBanID }) =>
        passes(query.khachHang, String(1 + (phongBanID % customers.length))),
      ),
    'GET /zund/api/qc/reports/customers': (): ReplyTo<typeof app.getCustomers> =>
      customers.map((tenKhachHang, place) => ({ khachHangID: place + 1, tenKhachHang })),
    'GET /zund/api/qc/reports/staff': (): ReplyTo<typeof app.getEmployees> => ({
      listPhongBan: sewingTeams.map(({ phongBanID, maDonVi, tenPhongBan }) => ({
        phongBanID,
        maDonVi,
        tenBoPhan: tenPhongBan,
      })),
      lstCN: colleagues.filter(({ maChucVu }) => maChucVu === 'CNM'),
      listKCS: colleagues.filter(({ maChucVu }) => maChucVu === 'KCS'),
    }),
    'GET /zund/api/qc/history/unit': ({ query }): ReplyTo<typeof followUp.getErrorsOfUnit> =>
      historyFor(teamsOf(query.donViID), query),
    'GET /zund/api/qc/history/line': ({ query }): ReplyTo<typeof followUp.getErrorsOfLine> =>
      historyFor(
        sewingTeams.filter(({ phongBanID }) => String(phongBanID) === query.phongBanID),
        query,
      ),
    'GET /zund/api/qc/items/of-line': ({ query }): ReplyTo<typeof followUp.getDetails> =>
      sewn
        .filter(({ phongBanID }) => String(phongBanID) === query.phongBanID)
        .flatMap(({ item }) =>
          partsOfItem(item).map(({ tenChiTiet }) => ({ maHang: item.maHang, tenChiTiet })),
        ),
  };
  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [name, withRight(reportRights, ofSeenUnits(handler))]),
    ),
    rights: reportRights,
    holders: { QEL000102: ['qcReportBranch', 'qcDetailsItemBranch'] },
  };
};
