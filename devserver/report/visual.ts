/*
 * Supplies the figures for the visual reports, which always describe the current month and year
 * and take no query. Sales come from `monthSales`, are added up over months or branches, and are
 * converted just before they go into a reply. Productivity and attendance reuse the calculations
 * of the other reports, so the numbers agree with theirs. Handlers build rows by position in the
 * lists of branches, units and customers, which ties some figures to the order of those lists.
 */
import type { requests } from '@/features/report/visual/requests';

import type { Area, ReplyTo } from '../area';
import { branches, customers, units } from '../company';
import { day, times, today, written } from '../demo';
import { dayOf } from '../quality/inspections';
import { kindsAtWork } from './attendance';
import { productivityOf } from './finance';
import { monthSales, type Sales, summed } from './teamSales';

/**
 * Reply type of a request, looked up by its name in `requests`, so that a handler that doesn't fit
 * its request fails to compile.
 */
type Reply<N extends keyof typeof requests> = ReplyTo<(typeof requests)[N]>;

/**
 * VND for one USD. One million USD becomes 25,400 million VND.
 */
const DONG = 25_400;
/** Converts USD to million VND. */
const inDong = (sales: number) => Math.round((sales * DONG) / 1e6);

/** Exports are shown like a branch of their own. */
const exported = { maCN: 'XK', tenCN: 'Xuất khẩu' };

/**
 * Adds up the months from January to `months`. Plans of the running month cover all its days,
 * while sales stop at the present, so the actual figure lags behind until the month is over.
 */
const yearSales = (maCN: string, months: number, year: number) =>
  summed(times(months, month => monthSales(maCN, month, year)));

/** Profit of a branch before it pays its share to the company. The second branch makes a loss. */
const leftOf = ({ keHoach, doanhSo }: Sales, index: number) => ({
  keHoach: inDong(keHoach) * 0.08,
  thucHien: Math.round(inDong(doanhSo) * (index === 1 ? -0.02 : 0.085)),
});

/**
 * The order has to match the list returned by `kindsAtWork`: offices, other staff, sewing and
 * cutting teams.
 */
const kinds = ['Gián tiếp', 'Phụ trợ', 'Công nhân'];

/** Each customer's share of the production, in percent. */
const shares = [38, 27, 19, 16];

export const visualReports: Area = () => {
  // Read again for each request, so a server that keeps running moves on to the new month by
  // itself.
  const now = () => {
    const [, month, year] = today();
    return { month, year };
  };
  // Builds the same reply in different units: `amount` converts each figure, to million VND for
  // revenue or to whole USD for sales.
  const plansOf = (amount: (sales: number) => number): Reply<'revenue'> => {
    const { month, year } = now();
    // `rows` uses `amounts`, which is defined after it. That works because `rows` is first called
    // in the return statement, when both exist.
    const rows = (salesOf: (maCN: string) => Sales) =>
      [...branches, exported].map(({ maCN, tenCN }) => {
        const { keHoach, doanhSo } = salesOf(maCN);
        return { maCN, tenCN: tenCN.replace('Xưởng may ', ''), ...amounts(keHoach, doanhSo) };
      });
    const amounts = (keHoach: number, doanhSo: number) => ({
      keHoach: amount(keHoach),
      thucHien: amount(doanhSo),
    });
    return {
      month: rows(maCN => monthSales(maCN, month, year)),
      year: rows(maCN => yearSales(maCN, month, year)),
      monthNumber: month,
      yearNumber: year,
    };
  };
  const productivityIn = (away: number) => {
    const { month, year } = now();
    // Finds the first and last day of the month that is `away` months from now. Day 0 of a month
    // is the last day of the one before: in March 2024 with -1, the dates are 1 and 29 February.
    // Months below zero roll over into earlier years.
    const [first, last] = [
      [away, 1],
      [away + 1, 0],
    ].map(([months, date]) => written(Date.UTC(year, month - 1 + months, date)).slice(0, 10));
    // Only the averages are used, not the daily rows. The entry with the code '0' covers all
    // branches, matches none of them and so gets the name 'Bình quân'. For a month without working
    // days so far, the list is empty.
    return productivityOf(first, last).binhQuan.map(average => ({
      ...average,
      tenChiNhanh:
        branches.find(({ maCN }) => maCN === average.maChiNhanh)?.tenCN.replace('Xưởng may ', '') ??
        'Bình quân',
    }));
  };
  return {
    routes: {
      'GET /zund/api/reports/visual/revenue': () => plansOf(inDong),
      'GET /zund/api/reports/visual/sales': () => plansOf(Math.round),
      'GET /zund/api/reports/visual/sales/hours': () => [],
      'GET /zund/api/reports/visual/efficiency': (): Reply<'efficiency'> => {
        const { month, year } = now();
        // The position is passed on to `leftOf`, where index 1 stands for the branch with a loss,
        // so the order of `branches` decides which one that is.
        const rows = (salesOf: (maCN: string) => Sales) =>
          branches.map(({ maCN, tenCN }, index) => ({
            maCN,
            maChiNhanh: maCN,
            tenChiNhanh: tenCN.replace('Xưởng may ', ''),
            stt: index + 1,
            thang: month,
            nam: year,
            ...leftOf(salesOf(maCN), index),
          }));
        return {
          month: rows(maCN => monthSales(maCN, month, year)),
          year: rows(maCN => yearSales(maCN, month, year)),
        };
      },
      'GET /zund/api/reports/visual/attendance': (): Reply<'attendance'> => ({
        loaiLaoDong: kinds,
        results: [-1, 0].flatMap(away =>
          units.flatMap(({ tenTat, maDonVi }, index) =>
            kindsAtWork(maDonVi, dayOf(Date.now()) + away).map((soLuong, kind) => ({
              ngay: day(away, 0),
              tenLoaiLaoDong: kinds[kind],
              tenDonVi: tenTat,
              stt_DonVi: index + 1,
              soLuong,
            })),
          ),
        ),
      }),
      'GET /zund/api/reports/visual/customers': (): Reply<'customers'> => {
        const { month, year } = now();
        // Adds up all branches and splits the total by `shares`, matched to the customers by
        // position. Dividing by 100,000 handles the percentage and turns millions into billions:
        // 50,000 million at 38 percent is 19 billion VND.
        const rows = (sales: Sales[]) =>
          customers.map((customerName, index) => ({
            customerName,
            doanhThu: (inDong(summed(sales).doanhSo) * shares[index]) / 100_000,
            tyLe: shares[index],
          }));
        return {
          month: rows(branches.map(({ maCN }) => monthSales(maCN, month, year))),
          year: rows(branches.map(({ maCN }) => yearSales(maCN, month, year))),
          monthNumber: month,
          yearNumber: year,
        };
      },
      'GET /zund/api/reports/visual/capacity': (): Reply<'capacity'> => {
        const { year } = now();
        return {
          yearNumber: year,
          results: times(12, thang => {
            const { keHoach } = summed(branches.map(({ maCN }) => monthSales(maCN, thang, year)));
            // Sales are derived from the plan here, so months still ahead have a figure too. The
            // factor runs through 0.98, 1.02, 1.06 and 0.94; a plan of 100,000 in month 1 gives
            // 98,000.
            return { thang, keHoach, doanhSo: Math.round(keHoach * (0.94 + (thang % 4) / 25)) };
          }),
        };
      },
      'GET /zund/api/reports/visual/productivity': (): Reply<'productivity'> => {
        const { month, year } = now();
        // Only the title needs January handled separately; `productivityIn` gets from January to
        // December through `Date.UTC`.
        const before = month === 1 ? `12/${year - 1}` : `${month - 1}/${year}`;
        return {
          month: productivityIn(0),
          adjacent: productivityIn(-1),
          samePeriod: productivityIn(-12),
          monthTitle: `Tháng ${month}/${year}`,
          adjacentTitle: `Tháng ${before}`,
          sameTitle: `Tháng ${month}/${year - 1}`,
        };
      },
    },
  };
};
