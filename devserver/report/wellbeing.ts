/*
 * Answers two report requests from the demo data. The meal report averages the ratings given
 * within the requested period for each kitchen, ranks the kitchens from best to worst and grades
 * them. The sick-leave report computes its case numbers from each unit's head count.
 */
import { rights } from '@/features/report/rights';
import type * as app from '@/features/report/wellbeing/requests';
import { kitchensOf } from '@/features/site/meal/rules';

import { type Area, type ReplyTo, withRight } from '../area';
import { people, units } from '../company';
import { moment } from '../demo';
import { canteens, cooks } from '../site/canteens';

/**
 * Both ends count, so meals on the first and last day are included.
 */
const isWithin = (ngay: string, { tuNgay, denNgay }: Record<string, string>) =>
  moment(ngay) >= moment(tuNgay) && moment(ngay) <= moment(denNgay);

/**
 * Gets the average after rounding to one decimal: 3.46 arrives as 3.5 and is graded 'Khá'.
 */
const gradeOf = (score: number) => (score >= 4 ? 'Tốt' : score >= 3.5 ? 'Khá' : 'Trung bình');

/** Reports on meals and sick leave. */
export const wellbeing: Area = accounts => ({
  routes: {
    'GET /zund/api/reports/meals': withRight(
      rights.meals,
      ({ query }): ReplyTo<typeof app.getMealReportData> =>
        kitchensOf(cooks)
          .flatMap(({ donViID, tenDonVi }) => {
            const scores = canteens(accounts)
              .meals.filter(meal => meal.donViID === donViID && isWithin(meal.ngay, query))
              .flatMap(({ choices }) => choices.flatMap(({ diem }) => diem ?? []));
            const score = scores.reduce((sum, one) => sum + one, 0) / scores.length;
            // A kitchen without ratings is left out, which keeps the NaN of 0 / 0 out of the
            // sorting and ranking.
            return scores.length ? [{ tenBepAn: tenDonVi, diemTB: Number(score.toFixed(1)) }] : [];
          })
          .sort((a, b) => b.diemTB - a.diemTB)
          .map((kitchen, index) => ({ ...kitchen, stt: index + 1, danhGia: gradeOf(kitchen.diemTB) })),
    ),
    'GET /zund/api/reports/covid': (): ReplyTo<typeof app.getListCovidFollow> => ({
      result: units.map(({ donViID, tenDonVi }, index) => {
        const staff = people.filter(({ donviID }) => donviID === donViID).length;
        // In the first unit, 10 people give 6 and 2, and then 6 - 2 = 4 below.
        const [soCa_F0, soCa_ConLai] = [Math.round(0.6 * staff), 2 - index];
        return { tenDonVi, soCa_F0, soCa_DaKhoi: soCa_F0 - soCa_ConLai, soCa_ConLai };
      }),
    }),
  },
});
