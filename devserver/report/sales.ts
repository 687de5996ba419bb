/*
 * Reports production and sales of the branches by month, day and hour. Every figure comes from the
 * team sales, which are in USD: monthly routes pass through `comparedMonth`, which applies the
 * unit of the report, while daily and hourly routes return USD unchanged. Nothing is stored, so a
 * request for today gives higher sales as the shift goes on. The routes differ in the right they
 * need, and the two monthly ones accept a list of rights.
 */
import { rights } from '@/features/report/rights';
import type * as app from '@/features/report/sales/requests';
import type { HourlySalesRecord } from '@/features/report/sales/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { headOffice, units } from '../company';
import { moment } from '../demo';
import { dayOf, minuteOf } from '../quality/inspections';
import { dayBefore, daySales, marks, monthSales, type Sales, salesOf, teamsOf } from './teamSales';

type Query = Record<string, string>;

/** Exchange rate: million VND per thousand USD. */
const RATE = 25.4;

/**
 * Rounds to tenths of a thousand: 123,456 USD becomes 1235 tenths, or 123.5.
 */
const thousands = (usd: number) => Math.round(usd / 100) / 10;

/** Figures of a branch for a month and the months it is compared with, converted by `amountOf`. */
function comparedMonth(query: Query, maCN: string, amountOf: (usd: number) => number) {
  // The names on the left take the results by position, so both lists must keep the same order:
  // plan, actual, same month a year earlier, month before, and plan of the month after. Shifts may
  // cross a year, because `monthSales` leaves that to `Date.UTC`: month 1 with -1 is December of
  // the year before.
  const [keHoach, thucHien, cungKy, lienKe, tiepTheo] = (
    [
      ['keHoach', 0],
      ['doanhSo', 0],
      ['doanhSo', -12],
      ['doanhSo', -1],
      ['keHoach', 1],
    ] as const
  ).map(([field, away]) =>
    amountOf(monthSales(maCN, Number(query.from_month), Number(query.from_year), away)[field]),
  );
  return { keHoach, thucHien, cungKy, lienKe, tiepTheo };
}

/**
 * Percentage of the plan that was reached. The plan is 0 on Sundays, and the result is then 0
 * instead of NaN.
 */
const rateOf = ({ keHoach, doanhSo }: Sales) => (keHoach ? (100 * doanhSo) / keHoach : 0);

/** Sales of a branch up to a minute of the day, compared with the same minute of the day before. */
function branchHour(maCN: string, chiNhanh: string, day: string, minute: number): HourlySalesRecord {
  const before = dayBefore(day);
  // Sales stop at the given minute on both days, but the plans are those of the full day. The
  // rates therefore start low in the morning and rise with each mark.
  const [last, now] = [daySales(maCN, before, minute), daySales(maCN, day, minute)];
  // The same comparison for each single team, needed because the branch totals don't show how many
  // teams rose or fell. A team is done once its sales so far reach its plan for the full day.
  const teams = teamsOf(maCN).map(({ phongBanID }) => {
    const [was, is] = [before, day].map(one => salesOf(phongBanID, moment(one), minute));
    return { change: is.doanhSo - was.doanhSo, isDone: is.doanhSo >= is.keHoach };
  });
  const hoanThanh = teams.filter(({ isDone }) => isDone).length;
  // Teams without a change count neither as `tang` nor as `giam`, so these two may add up to less
  // than the number of teams; `hoanThanh` and `khong_HoanThanh` always add up to it. `tyLe` is the
  // change in percent, such as 25 for 2000 to 2500, and 0 if the day before had no sales, as on a
  // Monday.
  return {
    chiNhanh,
    ngayTruoc: {
      ngayTruoc_KH_Ngay: last.keHoach,
      ngayTruoc_DoanhSoTH: last.doanhSo,
      ngayTruoc_TyLe: rateOf(last),
    },
    ngaySearch: {
      ngaySearch_KH_Ngay: now.keHoach,
      ngaySearch_DoanhSoTH: now.doanhSo,
      ngaySearch_TyLe: rateOf(now),
    },
    chenhLech: now.doanhSo - last.doanhSo,
    tyLe: last.doanhSo ? (100 * (now.doanhSo - last.doanhSo)) / last.doanhSo : 0,
    tang: teams.filter(({ change }) => change > 0).length,
    giam: teams.filter(({ change }) => change < 0).length,
    hoanThanh,
    khong_HoanThanh: teams.length - hoanThanh,
  };
}

/** Production and sales of the branches, by month, day and hour. */
export const sales: Area = () => ({
  routes: {
    'GET /zund/api/reports/production': withRight(
      [rights.production, rights.dashboard],
      ({ query }): ReplyTo<typeof app.getReportSXData> => ({
        unit: 'Nghìn USD',
        data: units.map(({ maDonVi }) => ({ maCN: maDonVi, ...comparedMonth(query, maDonVi, thousands) })),
        listDonVi: units.map(({ maDonVi, tenTat, donViID }) => ({ maCN: maDonVi, tenTat, donViID })),
      }),
    ),
    // The head office sells a small part of the first branch's production itself.
    'GET /zund/api/reports/revenue': withRight(
      [rights.revenue, rights.dashboard],
      ({ query }): ReplyTo<typeof app.getReportKDData> => ({
        unit: 'Triệu VNĐ',
        data: [...units, headOffice].map(unit => {
          // Compares object identity, which works because the list holds `headOffice` itself and
          // not a copy.
          const isCNMay = unit !== headOffice;
          // The head office takes the figures of the first unit and shows its own name and code
          // with them.
          const { maDonVi } = isCNMay ? unit : units[0];
          // Every unit keeps 96 percent. For 1,000,000 USD that is 1000 × 25.4 × 0.96 = 24,384
          // million VND, and the head office shows 1,016 million for the same sales of the first
          // unit.
          const share = isCNMay ? 0.96 : 0.04;
          return {
            maCN: unit.maDonVi,
            tenCN: unit.tenTat,
            isCNMay,
            ...comparedMonth(query, maDonVi, usd => Math.round((usd / 1000) * RATE * share)),
          };
        }),
      }),
    ),
    'GET /zund/api/reports/production/day': withRight(
      rights.productionByDay,
      ({ query: { ngay } }): ReplyTo<typeof app.getReportSXDailyData> => {
        const before = dayBefore(ngay);
        return {
          unit: 'USD',
          homTruoc: before,
          data: units.map(({ maDonVi, tenTat }) => {
            // Without a minute both days count to the end of the shift; if `ngay` is today, its
            // sales only reach the present moment.
            const [last, now] = [daySales(maDonVi, before), daySales(maDonVi, ngay)];
            return {
              tenCN: tenTat,
              keHoachHomTruoc: last.keHoach,
              doanhSoHomTruoc: last.doanhSo,
              keHoachNgay: now.keHoach,
              doanhSoNgay: now.doanhSo,
            };
          }),
        };
      },
    ),
    'GET /zund/api/reports/production/hours': withRight(
      rights.productionByDay,
      (): ReplyTo<typeof app.getReportSXHourlyMocGio> =>
        marks.map(({ id, tenMocGio, minute }) => ({
          soTT: id,
          tenMocGio,
          thoiGianKetThuc: new Date(minuteOf(dayOf(Date.now()), minute)).toISOString(),
        })),
    ),
    'GET /zund/api/reports/production/hour': withRight(
      rights.productionByDay,
      ({ query: { ngay, mocGio } }): ReplyTo<typeof app.getReportSXHourlyData> => {
        // The mark is looked up by its ID as text. A missing or unknown `mocGio` selects the first
        // mark of the day.
        const { minute } = marks.find(({ id }) => String(id) === mocGio) ?? marks[0];
        return units.map(({ maDonVi, tenTat }) => branchHour(maDonVi, tenTat, ngay, minute));
      },
    ),
  },
});
