import { sewingTeams } from '../company';
import { moment, written } from '../demo';
import { hours } from '../quality/reports';

/**
 * Planned and actual sales of the sewing teams, in USD a day. Figures for months, branches and hours are
 * calculated from these, so that all reports agree.
 */

const DAY = 86_400_000;
const VIETNAM = 7 * 3_600_000;
const MINUTE = 60_000;

export interface Sales {
  keHoach: number;
  doanhSo: number;
}

const [START, END] = [450, 1020];

/** Times at which the sales of a day are counted: the end of each part of the shift. */
export const marks = hours.slice(1).map(([tenMocGio, minute], index) => ({
  id: index + 1,
  tenMocGio,
  minute,
}));

const isSunday = (day: number) => new Date(day + VIETNAM).getUTCDay() === 0;

/** Share of a day's work that is done by this minute; future minutes don't count. */
const doneBy = (day: number, minute: number) =>
  Math.min(1, Math.max(0, (Math.min((Date.now() - day) / MINUTE, minute) - START) / (END - START)));

/** Sales of a team up to a minute of the day. `day` is midnight in epoch milliseconds. */
export function salesOf(phongBanID: number, day: number, minute = END): Sales {
  if (isSunday(day)) return { keHoach: 0, doanhSo: 0 };
  const number = Math.round((day + VIETNAM) / DAY);
  const keHoach = 2600 + ((phongBanID * 3) % 7) * 150 + (Math.floor(number / 30) % 5) * 60;
  const pace = 0.82 + ((number * 7 + phongBanID * 13) % 25) / 100 + (phongBanID % 6) / 50;
  return { keHoach, doanhSo: Math.round(keHoach * pace * doneBy(day, minute)) };
}

export const summed = (sales: Sales[]): Sales => ({
  keHoach: sales.reduce((sum, { keHoach }) => sum + keHoach, 0),
  doanhSo: sales.reduce((sum, { doanhSo }) => sum + doanhSo, 0),
});

export const teamsOf = (maCN: string) => sewingTeams.filter(({ maDonVi }) => maDonVi === maCN);

/** Sales of a branch on a day, "DD/MM/YYYY". */
export const daySales = (maCN: string, day: string, minute?: number) =>
  summed(teamsOf(maCN).map(({ phongBanID }) => salesOf(phongBanID, moment(day), minute)));

/** "DD/MM/YYYY" of the day before. */
export const dayBefore = (day: string) => written(moment(day) - DAY).slice(0, 10);

/** Sales of a branch in a month (1 to 12), shifted by `away` months. */
export function monthSales(maCN: string, month: number, year: number, away = 0): Sales {
  const start = (months: number) => Date.UTC(year, month - 1 + away + months, 1) - VIETNAM;
  const days = Array.from({ length: (start(1) - start(0)) / DAY }, (_, index) => start(0) + index * DAY);
  return summed(teamsOf(maCN).flatMap(({ phongBanID }) => days.map(day => salesOf(phongBanID, day))));
}
