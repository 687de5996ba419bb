/*
 * Reports the faults recorded by traffic lights for a day or a month, as lists or as a spreadsheet
 * for one person. Each request starts from the lights of the units the user may see, joined with
 * their team, and then filters by date. The month list and the spreadsheet share the same month
 * filter, so their fault counts agree.
 */
import type * as app from '@/features/quality/trafficReports/requests';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { people, type Person, sewingTeams, units } from '../company';
import { written } from '../demo';
import { type Call, Refusal } from '../http';
import { trafficLights } from '../production/trafficLight';
import { sheet } from './reports';
import { reportRights, sees } from './rights';

/** Reports on the faults that the lines' traffic lights found, by person. */
export const trafficReports: Area = accounts => {
  const lights = trafficLights(accounts);
  const seenBy = (user: Person) =>
    lights.all.flatMap(light => {
      // Each light must belong to a sewing team, as its unit is read without a check. The team is
      // attached because later steps need its name and unit.
      const team = sewingTeams.find(({ phongBanID }) => phongBanID === light.phongBanID)!;
      return sees(user, team.donViID) ? [{ ...light, team }] : [];
    });

  const isIn = (ngay: string, month: unknown, year: unknown) => {
    // The written date has day, month and year in that order, separated by slashes or a space.
    // Converting to numbers makes a month of 03 equal to 3.
    const [, held, ofYear] = written(ngay).split(/[/ ]/).map(Number);
    return held === Number(month) && ofYear === Number(year);
  };

  const ofMonth = (user: Person, month: unknown, year: unknown) =>
    seenBy(user).filter(({ ngay }) => isIn(ngay, month, year));

  const monthSheet = (
    { month, year, maNS }: Record<string, unknown>,
    response: Call['response'],
    user: Person,
  ) => {
    // An unknown person is an error, but a known one without visible faults in that month gets a
    // sheet with headings only.
    const person = people.find(held => held.maNS === maNS);
    if (!person) throw new Refusal(404, 'TL_404', 'Không tìm thấy nhân sự');
    return sheet(response, [
      ['Thời gian', 'Họ tên', 'Công đoạn', 'Số lỗi'],
      ...ofMonth(user, month, year)
        .filter(light => light.maNS === maNS)
        .map(({ ngay, tenCongDoan, listLoi }) => [written(ngay), person.hoTen, tenCongDoan, listLoi.length]),
    ]);
  };

  const routes: Record<string, UserHandler> = {
    'GET /zund/api/qc/traffic-lights/day': (
      { query },
      user,
    ): ReplyTo<typeof app.getReportTrafficLight_ByMocGio> => ({
      results: seenBy(user)
        .filter(({ ngay }) => written(ngay).startsWith(query.date))
        .map(({ maNS, hoTen, maChiNhanh, phongBanID, team, listLoi, ngay }) => ({
          maNS,
          hoTen,
          maChiNhanh,
          phongBanID: String(phongBanID),
          tenPhongBan: team.tenPhongBan,
          soLoi: listLoi.length,
          thoiGianTao: ngay,
        })),
    }),
    'GET /zund/api/qc/traffic-lights/month': (
      { query },
      user,
    ): ReplyTo<typeof app.getReportTrafficLight_ByMonth> => {
      // The month comes first: 4-2030 becomes month 4 and year 2030.
      const found = ofMonth(user, ...(query.monthYear.split('-') as [string, string]));
      return {
        results: [...new Set(found.map(({ maNS }) => maNS))].map(maNS => {
          // Never empty, since the numbers come from `found` itself, so own[0] exists. Name,
          // branch and team are taken from that first light, while faults are summed over all:
          // lists of 2 and 3 give 5.
          const own = found.filter(light => light.maNS === maNS);
          const { hoTen, maChiNhanh, phongBanID, team } = own[0];
          return {
            maNS,
            hoTen,
            maChiNhanh,
            phongBanID: String(phongBanID),
            tenPhongBan: team.tenPhongBan,
            tenDonViCha: units.find(({ donViID }) => donViID === team.donViID)!.tenTat,
            sl_Loi: own.reduce((sum, { listLoi }) => sum + listLoi.length, 0),
          };
        }),
      };
    },
    'GET /zund/api/qc/traffic-lights/month/excel': ({ query, response }, user) =>
      monthSheet(query, response, user),
    'POST /zund/api/qc/traffic-lights/month/excel': ({ body, response }, user) =>
      monthSheet(body, response, user),
  };
  // Only the right is checked here, because seenBy already limits the data to the user's units.
  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [name, withRight(reportRights, handler)]),
    ),
  };
};
