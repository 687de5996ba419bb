import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { onPlans } from '../auditPlans/onPlans';
import type { PlanDays } from '../auditPlans/PlanForm';
import { fixToSend, photoData, scoreToSend } from '../auditPlans/sent';
import {
  auditCap,
  type AuditDetail,
  auditDetail,
  auditedUnit,
  auditFix,
  type AuditFixes,
  type AuditMode,
  type AuditPlan,
  auditPlan,
  auditRates,
  criteriaSet,
  type FixedCriterion,
  type ScoredCriterion,
  setCriterion,
} from '../auditPlans/types';

export const PREFIX = 'app/features/iqa/';

const { reads, creates, updates, transitions, deletes } = requestsOf(PREFIX);

interface PlansOf {
  mode: AuditMode;
  month: number;
  year: number;
}
const askPlans = (list: PlansOf) => responseAs([auditPlan], request(Endpoints.IQA_GET_LIST, 'get', list));
export const getListIQA = reads('IQA_PLAN_GET_LIST', askPlans);
/** Without `images`, as each criterion contains its only photo. */
const { images: _, ...iqaDetail } = auditDetail;
export const askDetail = (id: number) =>
  responseAs(iqaDetail, request(fillUrl(Endpoints.IQA_DETAIL, { id })));
export const getIQADetails = reads('IQA_PLAN_GET_DETAILS', async (id: number) => {
  const { data, ...rest } = await askDetail(id);
  return { ...rest, data: { ...data, images: [] } as AuditDetail };
});

const ofPlan = onPlans(askPlans);
const planStep = (name: string, url: string) =>
  transitions(
    name,
    ({ idKeHoach }: AuditPlan, _list: PlansOf) => request<void>(fillUrl(url, { id: idKeHoach }), 'put'),
    ofPlan,
  );
const resultStep = (name: string, url: string) =>
  transitions(
    name,
    ({ idThucTe }: AuditPlan, _list: PlansOf) => request<void>(fillUrl(url, { id: idThucTe! }), 'put'),
    ofPlan,
  );
export const onSubmitPlanDetail = planStep('IQA_DETAIL_SUBMIT_PLAN', Endpoints.IQA_SUBMIT_PLAN);
export const onApprovalPlanDetail = planStep('IQA_DETAIL_APPROVAL_PLAN', Endpoints.IQA_APPROVED_PLAN);
export const onCancelPlanDetail = planStep('IQA_DETAIL_CANCEL_PLAN', Endpoints.IQA_CANCEL_PLAN);
export const onSubmitResultDetail = resultStep('IQA_DETAIL_SUBMIT_RESULT', Endpoints.IQA_SUBMIT_RESULT);
export const onApprovalResultDetail = resultStep('IQA_DETAIL_APPROVAL_RESULT', Endpoints.IQA_APPROVED_RESULT);
export const onCancelResultDetail = resultStep('IQA_DETAIL_CANCEL_RESULT', Endpoints.IQA_CANCEL_RESULT);
/** Isn't sent if a colleague has submitted the plan meanwhile. */
export const onDeletePlanDetail = deletes(
  'IQA_DETAIL_DELETE_PLAN',
  ({ idKeHoach }: AuditPlan, _list: PlansOf) =>
    request<void>(fillUrl(Endpoints.IQA_DELETE_PLAN, { id: idKeHoach }), 'delete'),
  ofPlan,
);

const deletesImage = (name: string, url: string) =>
  deletes(name, (id: number) => request<void>(fillUrl(url, { id }), 'delete'));
export const deleteDanhGiaImage = deletesImage('IQA_DETAIL_DELETE_IMAGE', Endpoints.IQA_DELETE_IMAGE);
export const deleteCapImage = deletesImage('IQA_CAP_DETAIL_DELETE_IMAGE', Endpoints.IQA_DELETE_IMAGE_CAP);

async function scoresToSend(ID_ThucTe: number | undefined, list: readonly ScoredCriterion[]) {
  const tieuChi = list.map(async row => ({
    ...scoreToSend(row),
    ...(row.localImages.length && { hinhAnh: `data:image/jpeg;base64,${await photoData(row.localImages)}` }),
  }));
  return { ID_ThucTe: ID_ThucTe ?? null, tieuChi: await Promise.all(tieuChi) };
}

export const submitSaveDetail = updates(
  'IQA_DETAIL_SUBMIT_SAVE',
  (idKeHoach: number, idThucTe: number | undefined, list: readonly ScoredCriterion[]) =>
    request<void>(
      fillUrl(Endpoints.IQA_DETAIL_SAVE, { id: idKeHoach }),
      'post',
      scoresToSend(idThucTe, list),
    ),
);

export const getListForCreateIQA = reads('IQA_NEW_GET_LIST_FOR_CREATE', () =>
  responseAs({ donvi: [auditedUnit] }, request(Endpoints.IQA_NEW_ALL_LIST)),
);
export const createIQAPlan = creates('IQA_NEW_CREATE_PLAN', (data: PlanDays & { donViID: number }) =>
  responseAs({ id: 0 }, request(Endpoints.IQA_NEW_CREATE, 'post', data)),
);
export const getDSBoTieuChi = reads('IQA_NEW_GET_BO_TIEU_CHI', () =>
  responseAs([criteriaSet], request(Endpoints.IQA_BO_TIEU_CHI)),
);
export const getDSTieuChi = reads('IQA_NEW_GET_DS_TIEU_CHI', (boTieuChiID: number) =>
  responseAs([setCriterion], request(Endpoints.IQA_TIEU_CHI, 'get', { boTieuChiID })),
);
export const updateTieuChi = updates(
  'IQA_NEW_UPDATE_CRITERIA',
  (idKeHoach: number, boTieuChiID: number, tieuChi: number[]) =>
    request<void>(fillUrl(Endpoints.IQA_NEW_UPDATE_TIEU_CHI, { id: idKeHoach }), 'put', {
      boTieuChiID,
      tieuChi,
    }),
);

const iqaCap = { ...auditCap, tenKhachHang: '' };

export const getListCaps = reads('IQA_CAP_LIST_GET_DATA', (tuNgay: string, denNgay: string) =>
  responseAs([iqaCap], request(Endpoints.IQA_LIST_CAPS, 'get', { tuNgay, denNgay })),
);
export const askFixes = (idThucTe: number) =>
  responseAs([auditFix], request(fillUrl(Endpoints.IQA_OVERCOMES, { id: idThucTe })));
export const getCapDetails = reads('IQA_CAP_DETAIL_GET_DETAIL', async (idThucTe: number) => {
  const { data, ...rest } = await askFixes(idThucTe);
  return { ...rest, data: { criteria: data, images: [] } as AuditFixes };
});

const fixesToSend = (list: readonly FixedCriterion[]) =>
  Promise.all(
    list.map(async row => ({
      ...fixToSend(row),
      // Plain base64; scores need a data URL.
      hinhAnh: row.localImages.length ? await photoData(row.localImages) : null,
    })),
  );

export const updateFixedCap = updates(
  'IQA_CAP_DETAIL_SUBMIT_FIXED',
  (idThucTe: number, list: readonly FixedCriterion[]) =>
    request<void>(fillUrl(Endpoints.IQA_UPDATE_CAP, { id: idThucTe }), 'post', fixesToSend(list)),
);

/** For the report and the ranking alike. */
export const loadIQAReportData = reads('IQA_REPORT_LOAD_DATA', (tuThang: string, denThang: string) =>
  responseAs(auditRates, request(Endpoints.IQA_REPORT_DATA, 'get', { tuThang, denThang })),
);
