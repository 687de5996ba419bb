import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { type Method, request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import type { PlanDays } from '../auditPlans/PlanForm';
import { fixToSend, photoData, scoreToSend } from '../auditPlans/sent';
import {
  auditCap,
  auditDetail,
  auditedUnit,
  auditFix,
  type AuditFixes,
  type AuditMode,
  auditPlan,
  auditRates,
  criteriaSet,
  type FixedCriterion,
  type ScoredCriterion,
  setCriterion,
} from '../auditPlans/types';

export const PREFIX = 'app/features/iqa/';

const IQA_GET_LIST = main('iqa/plans');
const IQA_DETAIL = main('iqa/plans/{id}');
const IQA_SUBMIT_PLAN = main('iqa/plans/{id}/submit');
const IQA_APPROVED_PLAN = main('iqa/plans/{id}/approve');
const IQA_CANCEL_PLAN = main('iqa/plans/{id}/cancel');
const IQA_DELETE_PLAN = main('iqa/plans/{id}');
const IQA_SUBMIT_RESULT = main('iqa/results/{id}/submit');
const IQA_APPROVED_RESULT = main('iqa/results/{id}/approve');
const IQA_CANCEL_RESULT = main('iqa/results/{id}/cancel');
const IQA_DETAIL_SAVE = main('iqa/plans/{id}/scores');
const IQA_DELETE_IMAGE = main('iqa/images/{id}');
const IQA_NEW_ALL_LIST = main('iqa/new');
const IQA_NEW_CREATE = main('iqa/plans');
const IQA_BO_TIEU_CHI = main('iqa/criteria-sets');
const IQA_TIEU_CHI = main('iqa/criteria');
const IQA_NEW_UPDATE_TIEU_CHI = main('iqa/plans/{id}/criteria');
const IQA_LIST_CAPS = main('iqa/caps');
const IQA_OVERCOMES = main('iqa/caps/{id}');
const IQA_UPDATE_CAP = main('iqa/caps/{id}');
const IQA_DELETE_IMAGE_CAP = main('iqa/cap-images/{id}');
const IQA_REPORT_DATA = main('iqa/report');

const { reads, adds, sets } = requestsOf(PREFIX);

export const getListIQA = reads('IQA_PLAN_GET_LIST', (mode: AuditMode, month: number, year: number) =>
  told([auditPlan], request(IQA_GET_LIST, 'get', { mode, month, year })),
);
export const getIQADetails = reads('IQA_PLAN_GET_DETAILS', (id: number) =>
  told(auditDetail, request(fillUrl(IQA_DETAIL, { id }))),
);

/** Says no more than which record it is. Those of several records go on side by side. */
const step = (name: string, url: string, method: Method = 'put') =>
  sets(name, (id: number) => request<void>(fillUrl(url, { id }), method), { per: id => id });

export const onSubmitPlanDetail = step('IQA_DETAIL_SUBMIT_PLAN', IQA_SUBMIT_PLAN);
export const onApprovalPlanDetail = step('IQA_DETAIL_APPROVAL_PLAN', IQA_APPROVED_PLAN);
export const onCancelPlanDetail = step('IQA_DETAIL_CANCEL_PLAN', IQA_CANCEL_PLAN);
export const onDeletePlanDetail = step('IQA_DETAIL_DELETE_PLAN', IQA_DELETE_PLAN, 'delete');
export const onSubmitResultDetail = step('IQA_DETAIL_SUBMIT_RESULT', IQA_SUBMIT_RESULT);
export const onApprovalResultDetail = step('IQA_DETAIL_APPROVAL_RESULT', IQA_APPROVED_RESULT);
export const onCancelResultDetail = step('IQA_DETAIL_CANCEL_RESULT', IQA_CANCEL_RESULT);
export const deleteDanhGiaImage = step('IQA_DETAIL_DELETE_IMAGE', IQA_DELETE_IMAGE, 'delete');
export const deleteCapImage = step('IQA_CAP_DETAIL_DELETE_IMAGE', IQA_DELETE_IMAGE_CAP, 'delete');

async function scoresToSend(ID_ThucTe: number | undefined, list: readonly ScoredCriterion[]) {
  const tieuChi = list.map(async row => ({
    ...scoreToSend(row),
    ...(row.localImages.length && { hinhAnh: `data:image/jpeg;base64,${await photoData(row.localImages)}` }),
  }));
  return { ID_ThucTe: ID_ThucTe ?? null, tieuChi: await Promise.all(tieuChi) };
}

export const submitSaveDetail = adds(
  'IQA_DETAIL_SUBMIT_SAVE',
  (idKeHoach: number, idThucTe: number | undefined, list: readonly ScoredCriterion[]) =>
    request<void>(fillUrl(IQA_DETAIL_SAVE, { id: idKeHoach }), 'post', scoresToSend(idThucTe, list)),
);

export const getListForCreateIQA = reads('IQA_NEW_GET_LIST_FOR_CREATE', () =>
  told({ donvi: [auditedUnit] }, request(IQA_NEW_ALL_LIST)),
);
export const createIQAPlan = adds('IQA_NEW_CREATE_PLAN', (data: PlanDays & { donViID: number }) =>
  told({ id: 0 }, request(IQA_NEW_CREATE, 'post', data)),
);
export const getDSBoTieuChi = reads('IQA_NEW_GET_BO_TIEU_CHI', () =>
  told([criteriaSet], request(IQA_BO_TIEU_CHI)),
);
export const getDSTieuChi = reads('IQA_NEW_GET_DS_TIEU_CHI', (boTieuChiID: number) =>
  told([setCriterion], request(IQA_TIEU_CHI, 'get', { boTieuChiID })),
);
export const updateTieuChi = sets(
  'IQA_NEW_UPDATE_CRITERIA',
  (idKeHoach: number, boTieuChiID: number, tieuChi: number[]) =>
    request<void>(fillUrl(IQA_NEW_UPDATE_TIEU_CHI, { id: idKeHoach }), 'put', { boTieuChiID, tieuChi }),
);

const iqaCap = { ...auditCap, tenKhachHang: '' };

export const getListCaps = reads('IQA_CAP_LIST_GET_DATA', (tuNgay: string, denNgay: string) =>
  told([iqaCap], request(IQA_LIST_CAPS, 'get', { tuNgay, denNgay })),
);
export const askFixes = (idThucTe: number) =>
  told([auditFix], request(fillUrl(IQA_OVERCOMES, { id: idThucTe })));
export const getCapDetails = reads('IQA_CAP_DETAIL_GET_DETAIL', async (idThucTe: number) => {
  const { data, ...rest } = await askFixes(idThucTe);
  return { ...rest, data: { criteria: data, images: [] } as AuditFixes };
});

const fixesToSend = (list: readonly FixedCriterion[]) =>
  Promise.all(
    list.map(async row => ({
      ...fixToSend(row),
      // Bare, unlike those of the scores.
      hinhAnh: row.localImages.length ? await photoData(row.localImages) : null,
    })),
  );

export const updateFixedCap = adds(
  'IQA_CAP_DETAIL_SUBMIT_FIXED',
  (idThucTe: number, list: readonly FixedCriterion[]) =>
    request<void>(fillUrl(IQA_UPDATE_CAP, { id: idThucTe }), 'post', fixesToSend(list)),
);

/** For the report and the ranking alike. */
export const loadIQAReportData = reads('IQA_REPORT_LOAD_DATA', (tuThang: string, denThang: string) =>
  told(auditRates, request(IQA_REPORT_DATA, 'get', { tuThang, denThang })),
);
