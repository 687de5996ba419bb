/*
 * Serves the routes under `/zund/api/iqa` from one `audits` object, which is made when the area is
 * called and shared by all its handlers. Plans and their results each go through submit, approve
 * and cancel, passed to `audits.take` as named steps. Routes that change something state their
 * rights through `withRight`, and most replies are typed by the app's own request functions.
 */
import type * as app from '@/features/audits/iqa/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { customers } from '../../company';
import { pick } from '../../demo';
import { sendFile } from '../../http';
import { part } from '../../records';
import { plannedAudits } from '../auditPlans/audits';

/**
 * `as const` keeps the literal names, so the pair can be passed as rights and also spread next to
 * `iqaUpdate` for creating a plan and choosing its criteria.
 */
const APPROVE = ['iqaApproval1', 'iqaApproval2'] as const;
const MEND = ['iqaCapBranch', 'iqaCapCompany'] as const;

/** Internal quality audits of the branches. */
export const iqa: Area = () => {
  const audits = plannedAudits('IQA_404');
  // Both parameter types are derived from the functions called, so a misspelt step doesn't
  // compile. `takes('iqaUpdate', 'submitPlan')` wraps a call of `audits.take('submitPlan',
  // params.id)`.
  const takes = (right: Parameters<typeof withRight>[0], step: Parameters<typeof audits.take>[0]) =>
    withRight(right, ({ params }) => audits.take(step, params.id));
  return {
    holders: { QEL000102: ['iqaView', 'iqaUpdate', 'iqaCapBranch'] },
    routes: {
      'GET /zund/api/iqa/plans': ({ query }): ReplyTo<typeof app.getListIQA> =>
        audits.listOf(query.mode, Number(query.month), Number(query.year)),
      'GET /zund/api/iqa/plans/:id': ({ params }): ReplyTo<typeof app.askDetail> => {
        const { detail, criterias } = audits.detailOf(params.id);
        // The two totals must come after the spread to override it. JSON leaves out undefined
        // fields, and the spread makes a copy, so `detail` itself keeps its totals.
        return { detail: { ...detail, tongDiem: undefined, tongDiem_BoTieuChi: undefined }, criterias };
      },
      'PUT /zund/api/iqa/plans/:id/submit': takes('iqaUpdate', 'submitPlan'),
      'PUT /zund/api/iqa/plans/:id/approve': takes(APPROVE, 'approvalPlan'),
      'PUT /zund/api/iqa/plans/:id/cancel': takes(APPROVE, 'cancelPlan'),
      'DELETE /zund/api/iqa/plans/:id': withRight('iqaUpdate', ({ params }) => audits.remove(params.id)),
      'PUT /zund/api/iqa/results/:id/submit': takes('iqaUpdate', 'submitResult'),
      'PUT /zund/api/iqa/results/:id/approve': takes(APPROVE, 'approvalResult'),
      'PUT /zund/api/iqa/results/:id/cancel': takes(APPROVE, 'cancelResult'),
      'POST /zund/api/iqa/plans/:id/scores': withRight('iqaUpdate', ({ params, body }) => {
        // The braces drop the result of `score`, so the handler returns nothing.
        audits.score(params.id, body.tieuChi);
      }),
      'DELETE /zund/api/iqa/images/:id': withRight('iqaUpdate', ({ params }) =>
        audits.removePhoto(params.id),
      ),

      'GET /zund/api/iqa/new': (): ReplyTo<typeof app.getListForCreateIQA> => ({ donvi: audits.units }),
      'POST /zund/api/iqa/plans': withRight(
        ['iqaUpdate', ...APPROVE],
        ({ body }): ReplyTo<typeof app.createIQAPlan> => audits.create(body),
      ),
      'GET /zund/api/iqa/criteria-sets': (): ReplyTo<typeof app.getDSBoTieuChi> => audits.sets,
      'GET /zund/api/iqa/criteria': ({ query }): ReplyTo<typeof app.getDSTieuChi> =>
        audits
          .criteriaOf(query.boTieuChiID)
          .map(criterion => part(criterion, 'tieuChiID', 'tenTieuChi', 'tenYeuCau', 'diemChuan')),
      'PUT /zund/api/iqa/plans/:id/criteria': withRight(['iqaUpdate', ...APPROVE], ({ params, body }) =>
        audits.choose(params.id, body.boTieuChiID, body.tieuChi),
      ),

      'GET /zund/api/iqa/caps': ({ query }): ReplyTo<typeof app.getListCaps> =>
        audits.capsOf(query.tuNgay, query.denNgay).map(cap => ({
          ...cap,
          tenKhachHang: pick(customers, cap.idThucTe),
        })),
      'GET /zund/api/iqa/caps/:id': ({ params }): ReplyTo<typeof app.askFixes> => audits.fixesOf(params.id),
      'POST /zund/api/iqa/caps/:id': withRight(MEND, ({ params, body }) => audits.fix(params.id, body)),
      'DELETE /zund/api/iqa/cap-images/:id': withRight(MEND, ({ params }) => audits.removePhoto(params.id)),

      'GET /zund/api/iqa/report': ({ query }): ReplyTo<typeof app.loadIQAReportData> =>
        audits.ratesOf(query.tuThang, query.denThang),
      'GET /zund/api/iqa/report.xls': ({ query, headers, response }) => {
        const { ds_donvi, ds_diem } = audits.ratesOf(query.tuThang, query.denThang);
        // One row per score: short unit name, date, rate. Each `donViID` in `ds_diem` must occur
        // in `ds_donvi`, otherwise reading `tenTat` throws.
        const lines = ds_diem.map(({ donViID, tyLe, ngayDanhGia }) =>
          [ds_donvi.find(unit => unit.donViID === donViID)!.tenTat, ngayDanhGia, tyLe].join('\t'),
        );
        // The content is tab-separated UTF-8 text without a heading row; a period without scores
        // gives an empty file.
        return sendFile(response, headers, 'application/vnd.ms-excel', Buffer.from(lines.join('\n')));
      },
    },
  };
};
