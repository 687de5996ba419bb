/*
 * Serves evaluations from planning through scoring to the mending of faults, with their documents
 * and reports. Each group has its own store made by plannedAudits, and the IDs of a group lie in a
 * range of their own, so an ID alone is enough to find its store. Details that the stores are not
 * asked for, such as auditor, certificate and folders, are kept beside them by plan ID. Plan
 * changes and scores need an UPDATE right and corrections a MEND right; photos are open to both.
 */
import type * as app from '@/features/audits/evaluation/plans/requests';
import type { uploadRealityImage } from '@/features/audits/evaluation/plans/unusedRequests';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../../area';
import { customers, units } from '../../company';
import { pick } from '../../demo';
import { Refusal, sendFile } from '../../http';
import { part, records } from '../../records';
import { keep } from '../../uploads';
import { plannedAudits } from '../auditPlans/audits';

/**
 * Rights to plan, score and move an evaluation through its steps.
 */
const UPDATE = ['405ID', '4050ID'] as const;
/**
 * Rights to enter corrections. Where photos are added or removed, these are joined with UPDATE,
 * since both sides attach pictures.
 */
const MEND = ['4061ID', '4062ID'] as const;
const CODE = 'EVL_404';

/** Offset between the IDs of the groups: group 5 starts at 50,000. */
const ABOVE = 10_000;

const auditors = [
  { donViDGID: 58, tenDonViDG: 'Phòng Trách nhiệm xã hội' },
  { donViDGID: 59, tenDonViDG: 'Phòng Bảo hộ lao động' },
];
const certificates = ['SA 8000', 'WRAP', 'ISO 45001'].map((tenChungChi, index) => ({
  chungChiID: index + 1,
  tenChungChi,
}));
/**
 * The folders are the same for every evaluation; a plan holds just the IDs of those it uses.
 */
const folders = ['Hợp đồng lao động', 'Bảng chấm công', 'Hồ sơ phòng cháy chữa cháy'].map(
  (tenThuMuc, index) => ({ idThuMuc: index + 1, tenThuMuc }),
);

/** Details of an evaluation, apart from its criteria. */
const aboutOf = (idKeHoach: number) => ({
  donViDG: pick(auditors, idKeHoach),
  loaiDanhGia: idKeHoach % 2,
  tenChungChi: pick(certificates, idKeHoach).tenChungChi,
  thuMuc: folders.map(({ idThuMuc }) => idThuMuc),
});

/**
 * An uploaded file, filed under a plan and one of its folders. The content lies with `keep`;
 * `fileUrl` is what that returned.
 */
interface Document {
  idFile: number;
  idKeHoach: number;
  idThuMuc: number;
  tenFile: string;
  fileUrl: string;
}

/** Evaluations of the branches: social responsibility, machines and the labour union. */
export const plans: Area = () => {
  // The IDs start at 10,000, 50,000 and 60,000, so the ranges do not meet as long as a group stays
  // below 10,000 of them. Group 6 is the one created with `unapproved` set.
  const groups = new Map(
    [1, 5, 6].map(groupID => [
      groupID,
      plannedAudits(CODE, { above: groupID * ABOVE, whole: true, unapproved: groupID === 6 }),
    ]),
  );
  // Takes the number as text or as a number. Anything that is not 1, 5 or 6, including text that
  // is no number, ends in 404.
  const groupOf = (groupID: unknown) => {
    const group = groups.get(Number(groupID));
    if (!group) throw new Refusal(404, CODE, 'Không tìm thấy nhóm đánh giá này');
    return group;
  };
  // Finds the store from any ID in its range: 50,012 divided by 10,000 and rounded down is group
  // 5. It serves for plans, results and photos alike, so each kind of ID must stay within the
  // range of its group.
  const auditsWith = (id: unknown) => groupOf(Math.floor(Number(id) / ABOVE));
  // Details that were entered for a plan, by its numeric ID. Plans that nobody has changed have no
  // entry.
  const said = new Map<number, ReturnType<typeof aboutOf>>();
  // Falls back on details worked out from the ID, so the sample plans have some without being
  // stored.
  const known = (idKeHoach: number) => said.get(idKeHoach) ?? aboutOf(idKeHoach);

  const documents = records<Document>([], 'idFile', CODE, 'Không tìm thấy tài liệu này');

  // Serves both stages: 'plan' leaves out the ID of the result, 'evaluate' keeps it. Fields set to
  // undefined disappear when the reply becomes JSON.
  const list = (groupID: unknown, mode: string, { thang, nam }: Record<string, string>) =>
    groupOf(groupID)
      .listOf(mode, Number(thang), Number(nam))
      .map(plan => ({
        ...plan,
        idBoTieuChi: undefined,
        idThucTe: mode === 'evaluate' ? plan.idThucTe : undefined,
        tenChungChi: known(plan.idKeHoach).tenChungChi,
      }));
  // Makes the handler for one step of the workflow. The type of `step` is read from `take`, so a
  // misspelt step does not compile.
  const takes = (step: Parameters<ReturnType<typeof plannedAudits>['take']>[0]): UserHandler =>
    withRight(UPDATE, ({ params }) => auditsWith(params.id).take(step, params.id));

  // Paths name the group where there is no ID yet, as in lists and new plans; elsewhere the group
  // follows from the ID.
  return {
    routes: {
      'GET /zund/api/evaluation/groups/:groupID/plans': ({
        params,
        query,
      }): ReplyTo<typeof app.loadListPlan> => list(params.groupID, 'plan', query),
      'GET /zund/api/evaluation/groups/:groupID/realities': ({
        params,
        query,
      }): ReplyTo<typeof app.loadListReality> => list(params.groupID, 'evaluate', query),
      'GET /zund/api/evaluation/plans/:id': ({ params }): ReplyTo<typeof app.getDetail> =>
        auditsWith(params.id).detailOf(params.id),
      'PUT /zund/api/evaluation/plans/:id/submit': takes('submitPlan'),
      'PUT /zund/api/evaluation/plans/:id/approve': takes('approvalPlan'),
      'PUT /zund/api/evaluation/plans/:id/cancel': takes('cancelPlan'),
      'DELETE /zund/api/evaluation/plans/:id': withRight(UPDATE, ({ params }) =>
        auditsWith(params.id).remove(params.id),
      ),
      'PUT /zund/api/evaluation/realities/:id/submit': takes('submitResult'),
      'PUT /zund/api/evaluation/realities/:id/approve': takes('approvalResult'),
      'PUT /zund/api/evaluation/realities/:id/cancel': takes('cancelResult'),
      'POST /zund/api/evaluation/plans/:id': withRight(
        UPDATE,
        ({ params, body }): ReplyTo<typeof app.onEvaluateDetail> => {
          const audits = auditsWith(params.id);
          // Scoring comes first because it yields the ID of the result, and the photos are
          // attached to that and not to the plan.
          const { idThucTe } = audits.score(params.id, body.tieuChi);
          for (const { tieuChi_ID, images } of body.tieuChi) audits.addPhotos(idThucTe, tieuChi_ID, images);
        },
      ),

      'GET /zund/api/evaluation/new': (): ReplyTo<typeof app.getCreateListInit> &
        Record<string, object[]> => ({
        chiNhanh: units.map(({ donViID, tenDonVi }) => ({ donViID, tenDonVi })),
        khachHang: customers.map((tenKhachHang, index) => ({ maKhachHang: `KH${index + 1}`, tenKhachHang })),
        vendor: [{ vendorID: 1, tenVendor: 'Mekong Trading' }],
        donViDG: auditors,
        chungChi: certificates,
        loaiDG: [
          { id: 0, tenLoai: 'Nội bộ' },
          { id: 1, tenLoai: 'Khách hàng' },
        ],
        thuMuc_TaiLieu: folders,
      }),
      'GET /zund/api/evaluation/groups/:groupID/criteria-sets': ({
        params,
      }): ReplyTo<typeof app.loadDSBoTieuChi> => groupOf(params.groupID).sets,
      'GET /zund/api/evaluation/criteria-sets/:id': ({ params }): ReplyTo<typeof app.loadDSTieuChi> =>
        groupOf(1).criteriaOf(params.id),
      'POST /zund/api/evaluation/groups/:groupID/plans': withRight(
        UPDATE,
        ({ params, body }): ReplyTo<typeof app.createEvaluationPlanV2> => {
          const { boTieuChiID, tieuChi, thuMuc = [], donViDG_ID, chungChiID, loaiDanhGia } = body;
          const donViDG = auditors.find(({ donViDGID }) => donViDGID === donViDG_ID);
          const certificate = certificates.find(held => held.chungChiID === chungChiID);
          // Auditor, certificate and group are all settled before `create`, so a refused request
          // leaves no half-made plan.
          if (!donViDG || !certificate) throw new Refusal(400, CODE, 'Kế hoạch chưa đủ thông tin');
          const audits = groupOf(params.groupID);
          const plan = audits.create(body);
          // The criteria may be left open here and chosen later through the route for criteria.
          if (boTieuChiID) audits.choose(plan.id, boTieuChiID, tieuChi);
          // Without this entry `known` would show details derived from the ID in place of those
          // just entered.
          said.set(plan.id, { donViDG, loaiDanhGia, thuMuc, tenChungChi: certificate.tenChungChi });
          return plan;
        },
      ),
      'PUT /zund/api/evaluation/plans/:id/criteria': withRight(UPDATE, ({ params, body }) =>
        auditsWith(params.id).choose(params.id, body.boTieuChiID, body.tieuChi),
      ),
      'PUT /zund/api/evaluation/plans/:id/folders': withRight(UPDATE, ({ params, body }) => {
        // The map compares keys strictly: the text '50012' from the path would miss the entry for
        // 50012.
        const idKeHoach = Number(params.id);
        // The other details are copied along, so a plan that had none stored now keeps its derived
        // ones.
        said.set(idKeHoach, { ...known(idKeHoach), thuMuc: body.thuMuc });
      }),

      'GET /zund/api/evaluation/groups/:groupID/caps': ({ params, query }): ReplyTo<typeof app.getListCaps> =>
        groupOf(params.groupID)
          .capsOf(query.tuNgay, query.denNgay)
          .map(cap => {
            // The ID of a result is taken to be 1000 above that of its plan: 51,003 leads to plan
            // 50,003. This has to agree with how plannedAudits numbers results.
            const { donViDG, loaiDanhGia } = known(cap.idThucTe - 1000);
            return { ...cap, idDonViDG: donViDG.donViDGID, tenDonViDG: donViDG.tenDonViDG, loaiDanhGia };
          }),
      'GET /zund/api/evaluation/caps/:id': ({ params }): ReplyTo<typeof app.loadCapDetail> => {
        // The ID here is that of the result, which lies in the same range of 10,000 as its plan.
        const audits = auditsWith(params.id);
        return { criteria: audits.fixesOf(params.id), images: audits.imagesOf(params.id) };
      },
      'POST /zund/api/evaluation/caps/:id': withRight(MEND, ({ params, body }) =>
        auditsWith(params.id).fix(params.id, body),
      ),
      'POST /zund/api/evaluation/caps/:id/criteria/:criterion/images': withRight(
        [...UPDATE, ...MEND],
        ({ params, body }): ReplyTo<typeof app.uploadCapImages> =>
          auditsWith(params.id).addPhotos(params.id, Number(params.criterion), body),
      ),
      'POST /zund/api/evaluation/caps/:id/criteria/:criterion/image': withRight(
        [...UPDATE, ...MEND],
        ({ params, body }): ReplyTo<typeof uploadRealityImage> =>
          auditsWith(params.id).addPhotos(params.id, Number(params.criterion), [body])[0],
      ),
      'DELETE /zund/api/evaluation/images/:id': withRight([...UPDATE, ...MEND], ({ params }) =>
        auditsWith(params.id).removePhoto(params.id),
      ),

      'GET /zund/api/evaluation/groups/:groupID/report': ({
        params,
        query,
      }): ReplyTo<typeof app.loadReportData> =>
        groupOf(params.groupID).ratesOf(query.tuThang, query.denThang),
      'GET /zund/api/evaluation/groups/:groupID/report.xls': ({ params, query, headers, response }) => {
        const { ds_diem } = groupOf(params.groupID).ratesOf(query.tuThang, query.denThang);
        // One line per rating with unit, date and rate, parted by tabs and without a heading. It
        // is plain text sent under the type of Excel, not a real workbook.
        const lines = ds_diem.map(({ donViID, tyLe, ngayDanhGia }) =>
          [donViID, ngayDanhGia, tyLe].join('\t'),
        );
        return sendFile(response, headers, 'application/vnd.ms-excel', Buffer.from(lines.join('\n')));
      },

      'GET /zund/api/evaluation/documents': ({ query }): ReplyTo<typeof app.getListDocumentEvaluation> =>
        list(query.nhomTieuChuanID, 'plan', query),
      'GET /zund/api/evaluation/documents/:id': ({ params }): ReplyTo<typeof app.getEVLFileDetail> => ({
        folders: folders.filter(({ idThuMuc }) => known(Number(params.id)).thuMuc.includes(idThuMuc)),
        files: documents.all
          .filter(({ idKeHoach }) => idKeHoach === Number(params.id))
          .map(document => part(document, 'idFile', 'idThuMuc', 'tenFile', 'fileUrl')),
        bangChung: [],
      }),
      'POST /zund/api/evaluation/documents/:id/folders/:folder': withRight(
        UPDATE,
        ({ params, body }): ReplyTo<typeof app.uploadEVLFiles> => {
          // A single upload may come as one file and several as an array; wrapping and flattening
          // makes a list of both.
          const files = ([body.files].flat() as File[]).map(file => {
            const idFile = documents.newId();
            // Stored before the next file asks for its ID, so that `newId` can take this one into
            // account.
            documents.all.push({
              idFile,
              idKeHoach: Number(params.id),
              idThuMuc: Number(params.folder),
              tenFile: file.name,
              fileUrl: keep(file),
            });
            return { idFile };
          });
          // The IDs are in the order in which the files were sent.
          return { files };
        },
      ),
      'DELETE /zund/api/evaluation/files/:id': withRight(
        UPDATE,
        ({ params }) => void documents.remove(params.id),
      ),
    },
  };
};
