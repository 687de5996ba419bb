/*
 * Sums up the checks for the app's reports: how many a team had on a day, how they went hour by
 * hour, and the mean results of the branches over a span of months. The figures are worked out on
 * request from the shared checks, so nothing has to be refreshed when a check is added. The first
 * two reports use madeOn, which leaves out line inspections; the last covers both kinds.
 */
import type * as app from '@/features/quality/qaLeader/reports/requests';
import type { onGetReportDonVi, onGetReportPhongBan } from '@/features/quality/qaLeader/requests';
import { END_LINE, IN_LINE } from '@/features/quality/types';

import type { Accounts } from '../../accounts';
import type { ReplyTo, UserHandler } from '../../area';
import { sewingTeams, units } from '../../company';
import { hourMarks } from './catalogue';
import { type Check, endLineOf, percentOf, qaRecords, typeOf } from './findings';

/** Number of checks that each sewing team needs per day. */
const DUE = 2;

/**
 * Gives text with one decimal, so 80, 85 and 91 become "85.3". No numbers give an empty string,
 * which keeps "no checks" apart from a mean of "0.0".
 */
const mean = (numbers: number[]) =>
  numbers.length ? (numbers.reduce((sum, number) => sum + number, 0) / numbers.length).toFixed(1) : '';

/** Reports about the checks. */
export function reportRoutes(accounts: Accounts): Record<string, UserHandler> {
  const { checks } = qaRecords(accounts);
  const madeOn = (date: string, phongBanID: number) =>
    checks.all.filter(
      check => !check.isInEndLine && check.ngayKiemTra === date && check.team.phongBanID === phongBanID,
    );
  return {
    'GET /zund/api/qa-leader/reports/teams': ({ query }): ReplyTo<typeof onGetReportDonVi> => ({
      results: sewingTeams
        .filter(({ donViID }) => String(donViID) === query.donViID)
        .map(({ tenDonVi, tenPhongBan, phongBanID }) => {
          // Checks are counted singly, but their items are named once: two checks of one item give
          // daKiemTra 2 and one maHang.
          const made = madeOn(query.date, phongBanID);
          return {
            tenChiNhanh: tenDonVi,
            tenPhongBan,
            phongBanId_NSTL: phongBanID,
            ngay: query.date,
            maHang: [...new Set(made.map(({ maHang }) => maHang))].join(', '),
            daKiemTra: made.length,
            canKiemTra: DUE,
          };
        }),
    }),
    'GET /zund/api/qa-leader/reports/hours': ({ query }): ReplyTo<typeof onGetReportPhongBan> => {
      const made = madeOn(query.date, Number(query.phongBanID));
      return {
        results: hourMarks.map(({ id_MocGio, ten_MocGio }) => {
          // If a team has several checks for one hour mark, the first stands for it. An hour
          // without a check keeps its row, with slNhapKho and soLoi_ChoPhep at 0 and the other
          // figures undefined.
          const check = made.find(held => held.id_MocGio === id_MocGio);
          const sample = check && endLineOf(check.team.phongBanID, id_MocGio, check.maHang);
          return {
            idMocGio: id_MocGio,
            tenMocGio: ten_MocGio,
            slNhapKho: sample?.sl_Endline ?? 0,
            slKiem: sample?.so_SanPhamMau,
            slSanPham_Loi: check?.so_sanPhamLoi_ThucTe,
            soLoi_ChoPhep: sample?.loi_cho_phep ?? 0,
            ketQua: check && percentOf(check),
          };
        }),
      };
    },
    'GET /zund/api/qa-leader/reports/branches': ({ query }): ReplyTo<typeof app.onGetReport_QA_InEndLine> => {
      // Turns "MM-YYYY" into "YYYY-MM", so that months can be compared as text, also across years.
      const [from, to] = [query.from, query.to].map(month => month.split('-').reverse().join('-'));
      const figures = (isMeant: (check: Check) => boolean) => {
        const meant = checks.all.filter(check => {
          const month = check.ngayKiemTra.slice(0, 7);
          return month >= from && month <= to && isMeant(check);
        });
        // Averages the percentages of the checks, so a check with few judged criteria weighs as
        // much as a long one. The total row also averages checks, not branches: one check at 100
        // and three at 80 give "85.0".
        const of = (isKind: (check: Check) => boolean) => mean(meant.filter(isKind).map(percentOf));
        return {
          inLine: of(check => check.isInEndLine && typeOf(check) === IN_LINE),
          endLine: of(check => check.isInEndLine && typeOf(check) === END_LINE),
          qa: of(({ isInEndLine }) => !isInEndLine),
        };
      };
      // A reversed span gives no rows at all; without this, the branches would be listed with
      // empty figures.
      if (from > to) return { results: [] };
      return {
        results: [
          ...units.map(({ donViID, tenDonVi }) => ({
            donViID,
            tenDonViCha: tenDonVi,
            ...figures(({ team }) => team.donViID === donViID),
          })),
          { donViID: 0, tenDonViCha: 'Tổng', ...figures(() => true) },
        ],
      };
    },
  };
}
