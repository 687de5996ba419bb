/*
 * Shows how far the clusters of a sewing line are with each of its items, for a whole day and for
 * each part of the shift. No garment counts are stored: `madeBy` scales an item's plan by the
 * line's sales from `salesOf`, so the board moves with the sales reports. A query names a line and
 * a day, `runsOf` supplies the line's items, and each item is then combined with the fixed
 * clusters and time marks.
 */
import type * as app from '@/features/report/lineBoard/requests';
import { rights } from '@/features/report/rights';

import { type Area, type ReplyTo, withRight } from '../area';
import { itemsOf } from '../company';
import { moment } from '../demo';
import { PLAN } from '../quality/reports';
import { marks, salesOf } from './teamSales';

/**
 * The order matters: each position further down lowers the output by 3 percent of the plan at full
 * sales.
 */
const clusters = ['Thân trước', 'Thân sau', 'Tay', 'Cổ', 'Ráp hoàn chỉnh'];

/** Planned number of garments per day for each of a line's three items. */
const plans = [PLAN / 2, PLAN / 3, PLAN / 6];

const MINUTE = 60_000;
/**
 * Start of the shift in minutes after midnight, 7:30. It has to equal the start used for the
 * sales, or the first interval would not fit its figures.
 */
const START = 450;

/** Items of a line, with the ID of their run on that line. */
const runsOf = (phongBanID: number) =>
  itemsOf(phongBanID).map(({ id_danChuyen, maHang }, index) => ({
    id: id_danChuyen,
    maHang,
    keHoach: plans[index],
  }));

/**
 * Garments finished by a cluster, in proportion to the line's sales. The first clusters are ahead of the last
 * ones.
 */
function madeBy(phongBanID: number, day: number, plan: number, cluster: number, minute?: number) {
  const { keHoach, doanhSo } = salesOf(phongBanID, day, minute);
  // With a plan of 600 and sales of 2700 out of 3000, the first cluster gets 600 × 2700 × 1.04 /
  // 3000 = 562 and the fifth, at 0.92, gets 497. On Sundays the sales plan is 0, and the check
  // avoids dividing by it.
  return keHoach ? Math.round((plan * doanhSo * (1.04 - cluster * 0.03)) / keHoach) : 0;
}

export const lineBoard: Area = () => ({
  routes: {
    'GET /zund/api/reports/line-board/items': ({ query }): ReplyTo<typeof app.getReportCBCMaHang> => ({
      data: runsOf(Number(query.phongBanID)).map(({ id, maHang }) => ({ id, maHang })),
    }),
    'GET /zund/api/reports/line-board/clusters': ({ query }): ReplyTo<typeof app.getReportCBCData> => {
      const team = Number(query.phongban);
      // IDs are compared as text because query values are strings. An unknown item leads to two
      // empty lists, not to an error.
      const run = runsOf(team).find(({ id }) => String(id) === query.mahang);
      return {
        data: {
          congDoan: run ? clusters.map(tenCum => ({ tenCum })) : [],
          nangSuat: run
            ? clusters.map((_, index) => {
                const nangSuat = madeBy(team, moment(query.ngay), run.keHoach, index);
                // `chatLuong` is one for each full 18 garments, so 562 garments give 31.
                return { nangSuat, chatLuong: Math.floor(nangSuat / 18), keHoach: run.keHoach };
              })
            : [],
        },
      };
    },
    'GET /zund/api/reports/line-board/hours': ({ query }): ReplyTo<typeof app.getReportCBCMocGioCum> => {
      const team = Number(query.phongBanID);
      const day = moment(query.ngay);
      // Each interval starts where the one before it ends; the first has no predecessor and starts
      // at `START`.
      return {
        mocGio: marks.map(({ id, tenMocGio, minute }, index) => ({
          soTT: id,
          tenMocGio,
          thoiGianBatDau: new Date(day + (marks[index - 1]?.minute ?? START) * MINUTE).toISOString(),
          thoiGianKetThuc: new Date(day + minute * MINUTE).toISOString(),
        })),
        dataMocGio: runsOf(team).flatMap(({ id, keHoach }) =>
          clusters.map((tenCum, index) => {
            // Running total since the start of the shift. Without a minute it covers the whole
            // shift, though never more than the time that has passed.
            const by = (minute?: number) => madeBy(team, day, keHoach, index, minute);
            // Each `moc` field holds the difference between two running totals: 100 at one mark
            // and 230 at the next give 130. Rounded totals are subtracted, so the fields add up
            // exactly to the total at the last mark. Marks still ahead add nothing.
            return {
              danChuyenID: id,
              stt: index + 1,
              tenCum,
              keHoach,
              thucHien: by(),
              ...Object.fromEntries(
                marks.map((mark, at) => [
                  `moc${mark.id}`,
                  by(mark.minute) - (at ? by(marks[at - 1].minute) : 0),
                ]),
              ),
            };
          }),
        ),
      };
    },
    'POST /zund/api/reports/line-board/sync': withRight(rights.lineBoard, () => undefined),
  },
});
