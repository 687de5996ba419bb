import { rights } from '@/features/report/rights';
import type * as app from '@/features/report/wellbeing/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { units } from '../company';
import { moment } from '../demo';

const DAY = 86_400_000;

/** What the guests of a kitchen gave its meals on the days that are over, from 1 to 5. */
function scoresOf(kitchen: number, tuNgay: string, denNgay: string) {
  const last = Math.min(moment(denNgay), Date.now());
  const scores: number[] = [];
  for (let day = moment(tuNgay); day <= last; day += DAY)
    scores.push(3 + ((Math.floor(day / DAY) * 3 + kitchen * 5) % 17) / 10 + (kitchen % 3) / 10);
  return scores;
}

const gradeOf = (score: number) => (score >= 4 ? 'Tốt' : score >= 3.5 ? 'Khá' : 'Trung bình');

/** How the meals are liked, and who is ill. */
export const wellbeing: Area = () => ({
  routes: {
    'GET /zund/api/reports/meals': withRight(
      rights.meals,
      ({ query }): ReplyTo<typeof app.getMealReportData> =>
        units
          .flatMap(({ donViID, tenTat }) => {
            const scores = scoresOf(donViID, query.tuNgay, query.denNgay);
            const score = scores.reduce((sum, one) => sum + one, 0) / scores.length;
            return scores.length ? [{ tenBepAn: `Bếp ăn ${tenTat}`, diemTB: Number(score.toFixed(1)) }] : [];
          })
          .sort((a, b) => b.diemTB - a.diemTB)
          .map((kitchen, place) => ({ ...kitchen, stt: place + 1, danhGia: gradeOf(kitchen.diemTB) })),
    ),
    'GET /zund/api/reports/covid': (): ReplyTo<typeof app.getListCovidFollow> => ({
      result: units.map(({ tenDonVi }, place) => {
        const [soCa_F0, soCa_ConLai] = [148 + 37 * place, 3 - place];
        return { tenDonVi, soCa_F0, soCa_DaKhoi: soCa_F0 - soCa_ConLai, soCa_ConLai };
      }),
    }),
  },
});
