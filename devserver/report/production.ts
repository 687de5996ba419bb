import { rights } from '@/features/report/rights';
import type * as app from '@/features/report/sales/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { headOffice, units } from '../company';
import { monthSales } from './sales';

type Query = Record<string, string>;

/** Million VND for a thousand USD. */
const RATE = 25.4;

const thousands = (usd: number) => Math.round(usd / 100) / 10;

/** A month of a branch beside those it is compared with, each in what `amountOf` makes of it. */
function comparedMonth(query: Query, maCN: string, amountOf: (usd: number) => number) {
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

/** What the branches made and sold, month by month. */
export const production: Area = () => ({
  routes: {
    'GET /zund/api/reports/production': withRight(
      rights.production,
      ({ query }): ReplyTo<typeof app.getReportSXData> => ({
        unit: 'Nghìn USD',
        data: units.map(({ maDonVi }) => ({ maCN: maDonVi, ...comparedMonth(query, maDonVi, thousands) })),
        listDonVi: units.map(({ maDonVi, tenTat, donViID }) => ({ maCN: maDonVi, tenTat, donViID })),
      }),
    ),
    // The head office sells on a little of what the first branch makes.
    'GET /zund/api/reports/revenue': withRight(
      rights.revenue,
      ({ query }): ReplyTo<typeof app.getReportKDData> => ({
        unit: 'Triệu VNĐ',
        data: [...units, headOffice].map(unit => {
          const isCNMay = unit !== headOffice;
          const { maDonVi } = isCNMay ? unit : units[0];
          const share = isCNMay ? 0.96 : 0.04;
          return {
            ...{ maCN: unit.maDonVi, tenCN: unit.tenTat, isCNMay },
            ...comparedMonth(query, maDonVi, usd => Math.round((usd / 1000) * RATE * share)),
          };
        }),
      }),
    ),
  },
});
