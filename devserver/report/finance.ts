/*
 * Answers requests for reports on productivity, profit, cash, debts and staff with calculated
 * figures. Productivity and daily staff figures start from `workDays`, which turns a period into
 * Vietnamese calendar days, and then join attendance counts and team sales by branch and day. The
 * cash reports derive their amounts from the queried dates and from positions in the fixed lists
 * below, so reordering a list changes its figures. The only state is the map of approved months,
 * created by each call of `finance` and shared by the two routes that read and write it.
 */
import type * as app from '@/features/report/finance/requests';
import type { BranchProfit } from '@/features/report/finance/types';
import { rights } from '@/features/report/rights';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { branches, customers, units } from '../company';
import { moment, pick, times, today, written } from '../demo';
import { atWork, kindsAtWork } from './attendance';
import { daySales } from './teamSales';

/**
 * Both are in milliseconds. Vietnam is seven hours ahead of UTC all year, without daylight saving
 * time, so adding a constant is enough to get local dates.
 */
const DAY = 86_400_000;
const VIETNAM = 7 * 3_600_000;
const ACCOUNTANT = 'QEL000506';

/**
 * One day in the two forms its users need: the text goes into replies, the number into the
 * attendance functions.
 */
interface WorkDay {
  /** "YYYY-MM-DD" */
  ngay: string;
  /** Number of days since 1970. */
  number: number;
}

/** Days of a period up to today, without Sundays. */
function workDays(from: unknown, to: unknown): WorkDay[] {
  // A period that ends in the future is cut off at the present moment. If it also starts in the
  // future, the loop doesn't run and the list is empty.
  const last = Math.min(moment(to), Date.now());
  const days: WorkDay[] = [];
  for (let time = moment(from); time <= last; time += DAY) {
    // Shifted so that the UTC getters read the Vietnamese date. Midnight on a Monday in Vietnam is
    // still 17:00 on Sunday in UTC, so without the shift Mondays would be dropped and every date
    // would be a day early.
    const date = new Date(time + VIETNAM);
    // `getUTCDay` returns 0 for Sunday, which is the one day that counts as false.
    if (date.getUTCDay())
      days.push({ ngay: date.toISOString().slice(0, 10), number: Math.floor((time + VIETNAM) / DAY) });
  }
  return days;
}

/**
 * Rounds to one decimal place: 13.33 becomes 13.3.
 */
const decimal = (value: number) => Math.round(value * 10) / 10;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Share of the sales that pays for the work; the rest pays for fabric and trims. */
const WORK = 0.2;

/** Productivity (sales per person and day), by branch and day. */
export function productivityOf(from: unknown, to: unknown) {
  const days = workDays(from, to);
  // One row for each pair of branch and working day; the averages below are calculated from these
  // rows.
  const data = branches.flatMap(({ maCN }) =>
    days.map(({ ngay, number }) => {
      const soCong = atWork(maCN, number);
      // `daySales` expects "DD/MM/YYYY", so the day number is turned back into midnight in Vietnam
      // and written as text; the slice drops the time.
      const doanhSo = WORK * daySales(maCN, written(number * DAY - VIETNAM).slice(0, 10)).doanhSo;
      return { ngay, maCN, soCong, doanhSo, nangSuat: decimal(doanhSo / soCong) };
    }),
  );
  const averageOf = (maChiNhanh: string) => {
    // The code '0' stands for the whole company and keeps the rows of all branches.
    const own = data.filter(({ maCN }) => maChiNhanh === '0' || maCN === maChiNhanh);
    // Divides total sales by total attendance, so days with more people weigh more. Sales of 100
    // by 10 people and 300 by 20 give 400 / 30 = 13.3, whereas the mean of the daily values 10 and
    // 15 would be 12.5.
    const nangSuat = sum(own.map(({ doanhSo }) => doanhSo)) / sum(own.map(({ soCong }) => soCong));
    return { maChiNhanh, nangSuat: decimal(nangSuat) };
  };
  // Without any working day there are no averages, since they would be 0 / 0.
  return {
    chinhanh: branches.map(({ maCN, tenCN }, index) => ({ maCN, tenCN, STT: index + 1 })),
    binhQuan: data.length ? ['0', ...branches.map(({ maCN }) => maCN)].map(averageOf) : [],
    data,
  };
}

const OPENED = 2019;
/** Monthly profit in million VND, up to last month. The newest branch opened in May of last year. */
function profitOf(year: number): BranchProfit[] {
  const [, month, thisYear] = today();
  // Number of months with a result: 12 for a past year, none before `OPENED` or in a future year.
  // In the current year the running month is left out, so April gives 3 and January gives 0.
  const over = year < OPENED || year > thisYear ? 0 : year === thisYear ? month - 1 : 12;
  return times(over, thang =>
    branches.flatMap(({ maCN, tenCN }, branch) => {
      // The first two branches are always included. Later ones appear from month 5 of last year
      // on, so an older year has no rows for them.
      const isOpen = branch < 2 || year >= thisYear || (year === thisYear - 1 && thang >= 5);
      // The remainder spreads profits between 900 and 3299, and month 2 is lowered by 1500, which
      // can make it negative. For month 2 of 2024 and branch 0: (1154 + 62744) % 2400 = 1498, and
      // 900 + 1498 - 1500 = 898.
      const loiNhuan = 900 + ((thang * 577 + year * 31 + branch * 811) % 2400) - (thang === 2 ? 1500 : 0);
      return isOpen ? [{ thang, maCN, tenCN, loiNhuan }] : [];
    }),
  ).flat();
}

/**
 * The position sets the size of a balance, and the ending "USD" decides whether it is kept in
 * foreign currency.
 */
const accounts = ['Tiền mặt VND', 'NH Sao Mai - VND', 'NH Sao Mai - USD', 'NH Đông Hồ - VND'];
const banks = [
  { nganHang: 'SMB', tenNganHang: 'Sao Mai', hanMuc: 120_000_000_000 },
  { nganHang: 'DHB', tenNganHang: 'Đông Hồ', hanMuc: 80_000_000_000 },
  { nganHang: 'CTG', tenNganHang: 'Công thương', hanMuc: 0 },
];
/**
 * Positions feed the index given to `spent`. Cash moves reserve five indexes for each group, so a
 * sixth part would get the same amount as the first part of the next group.
 */
const groups = [
  { name: 'Thu từ khách hàng', parts: ['Thu tiền gia công', 'Thu bán phế liệu'], isIncome: true },
  { name: 'Chi cho người lao động', parts: ['Lương', 'Bảo hiểm xã hội', 'Tiền ăn ca'], isIncome: false },
  { name: 'Chi sản xuất', parts: ['Nguyên phụ liệu', 'Điện, nước', 'Vận chuyển'], isIncome: false },
];
const markets = [
  { name: 'Khách hàng châu Âu', parts: customers.filter((_, index) => index % 2 === 0) },
  { name: 'Khách hàng châu Á', parts: customers.filter((_, index) => index % 2 === 1) },
];

/** Expenses, which grow with the number of days in the period. */
const spent = (index: number, days: number) => days * (18_000_000 + ((index * 7919) % 61) * 1_000_000);
/**
 * Counts whole days in Vietnamese time, so midnight there already belongs to the new day.
 */
const dayNumber = (text: unknown) => Math.floor((moment(text) + VIETNAM) / DAY);
/**
 * Both ends count: a period from a day to the same day has length 1.
 */
const lengthOf = ({ tuNgay, denNgay }: Record<string, unknown>) => dayNumber(denNgay) - dayNumber(tuNgay) + 1;

/** Reports on revenue, debts and staff. */
export const finance: Area = () => {
  // Approved months by year. Keys are converted with `Number` on reading and writing, because a
  // query holds text and a `Map` would treat '2024' and 2024 as different keys.
  const approved = new Map<number, number[]>();
  const withProfit = (handler: UserHandler) => withRight(rights.profit, handler);
  const withCash = (handler: UserHandler) => withRight(rights.cash, handler);
  const withPeople = (handler: UserHandler) => withRight(rights.people, handler);
  const profits = (year: unknown) => ({ unit: 'VND(Mil)', data: profitOf(Number(year)) });
  return {
    holders: { [ACCOUNTANT]: [rights.list, rights.profit, rights.approveProfit, rights.cash] },
    routes: {
      'GET /zund/api/reports/labor': withRight(
        rights.productivity,
        ({ query }): ReplyTo<typeof app.getReportLaborData> => productivityOf(query.from, query.to),
      ),
      'GET /zund/api/reports/profit': withProfit(({ query }): ReplyTo<typeof app.getPRBeforeData> =>
        profits(query.nam),
      ),
      'GET /zund/api/reports/profit/months': withRight(
        rights.approveProfit,
        ({ query }): ReplyTo<typeof app.getApprovalProfitMonths> => approved.get(Number(query.year)) ?? [],
      ),
      'POST /zund/api/reports/profit/months': withRight(
        rights.approveProfit,
        ({ body }): ReplyTo<typeof app.saveApprovalProfitMonths> => {
          // Replaces the year's whole list, so a month missing from the request is no longer
          // approved.
          approved.set(Number(body.year), body.months);
          return profits(body.year);
        },
      ),
      'GET /zund/api/reports/cash/moves': withCash(({ query }): ReplyTo<typeof app.getThuChiData> => {
        const row = (accountName: string, amount: number, isIncome: boolean, isParent: boolean) => ({
          isParent,
          accountName,
          debitAccount: isIncome ? amount : 0,
          creditAccount: isIncome ? 0 : amount,
        });
        return groups.flatMap(({ name, parts, isIncome }, group) => {
          // The first part of the first group has index 1: 7919 % 61 = 50, which gives 18 + 50 =
          // 68 million a day, or 2,040 million for 30 days.
          const amounts = parts.map((_, part) => spent(group * 5 + part + 1, lengthOf(query)));
          // The group's row comes first and holds the sum of the rows that follow it.
          return [
            row(name, sum(amounts), isIncome, true),
            ...parts.map((part, index) => row(part, amounts[index], isIncome, false)),
          ];
        });
      }),
      'GET /zund/api/reports/cash/balance': withCash(({ query }): ReplyTo<typeof app.getSoDuTienData> =>
        accounts.map((accountName, index) => {
          const originalDebitBal = accountName.endsWith('USD')
            ? 180_000 + (dayNumber(query.denNgay) % 90) * 1000
            : 0;
          const inDong = 400_000_000 * index + (dayNumber(query.denNgay) % 60) * 7_000_000;
          // A USD balance is converted at 25,000, so 190,000 becomes 4,750,000,000. For the other
          // accounts the product is 0, and `||` falls through to the VND amount.
          return { accountName, originalDebitBal, debitBal: originalDebitBal * 25_000 || inDong };
        }),
      ),
      'GET /zund/api/reports/cash/loans': withCash(({ query }): ReplyTo<typeof app.getDuVayNHData> =>
        banks.map(bank => {
          // Between 40 and 69 percent of the limit is used, depending on the day. At 65 percent,
          // 120 billion gives 78 billion used and 42 billion left; a limit of 0 gives 0 for both.
          const daSuDung = Math.round((bank.hanMuc * (40 + (dayNumber(query.denNgay) % 30))) / 100);
          return { ...bank, daSuDung, conLai: bank.hanMuc - daSuDung };
        }),
      ),
      'GET /zund/api/reports/cash/payments': withCash(({ query }): ReplyTo<typeof app.getDuKienChiData> =>
        groups
          .filter(({ isIncome }) => !isIncome)
          .flatMap(({ parts }) => parts)
          .map((noiDung, index) => ({
            noiDung,
            tienVND: spent(index + 6, lengthOf(query)),
            tienNgoaiTe: noiDung === 'Nguyên phụ liệu' ? 1250 * lengthOf(query) : 0,
          })),
      ),
      'GET /zund/api/reports/cash/debts': withCash(({ query }): ReplyTo<typeof app.getKHNoData> =>
        markets.flatMap(({ name, parts }, group) => {
          // Calculated before the rows because the market's own row, which comes first, needs the
          // sum. The factor `group + 2` makes the markets change at different rates from day to
          // day.
          const owed = parts.map(
            (_, part) => 40_000 + ((dayNumber(query.denNgay) * (group + 2) + part * 37) % 90) * 812.5,
          );
          return [
            { isParent: true, customerName: name, tienNgoaiTe: sum(owed) },
            ...parts.map((customerName, part) => ({
              isParent: false,
              customerName,
              tienNgoaiTe: owed[part],
            })),
          ];
        }),
      ),
      'GET /zund/api/reports/workforce/movement': withPeople(
        ({ query }): ReplyTo<typeof app.getLMVolatilityData> =>
          units.map(({ tenDonVi }, index) => ({
            tenDonVi,
            // One or two new employees a month at most.
            tang: Math.round((lengthOf(query) * (3 - index)) / 60),
            chamDutHD: Math.round((lengthOf(query) * index) / 60),
            nghiGian: index ? undefined : 1,
          })),
      ),
      'GET /zund/api/reports/workforce/attendance': withPeople(
        ({ query }): ReplyTo<typeof app.getLMTimeKeepingData> =>
          workDays(query.tuNgay, query.denNgay).flatMap(({ ngay, number }) =>
            units.flatMap(({ donViID, maDonVi, tenDonVi }) => {
              // The position in the result becomes the ID of the kind: 1 for offices, 2 for other
              // staff, 3 for sewing and cutting teams.
              return kindsAtWork(maDonVi, number).map((soLuong, kind) => ({
                ngay,
                donViID,
                tenDonVi,
                idloaiLaoDong: kind + 1,
                soLuong,
              }));
            }),
          ),
      ),
      'GET /zund/api/reports/workforce/hours': withPeople(
        ({ query }): ReplyTo<typeof app.getLMTimeWorkK8Data> =>
          workDays(query.tuNgay, query.denNgay).flatMap(({ ngay, number }) =>
            units.map(({ donViID, tenDonVi }, unit) => ({
              ngay,
              donViID,
              tenDonVi,
              gioLamViec: pick([9, 9, 8, 9.5, 9, 10.5, 8.5], number + unit * 2),
            })),
          ),
      ),
    },
  };
};
