import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormFile } from '@/services/formBody';
import { type Method, request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
import type { Photo } from '@/utils/photos';

import type { PlanDays } from '../../auditPlans/PlanForm';
import { fixToSend, photoData, scoreToSend } from '../../auditPlans/sent';
import {
  auditDetail,
  auditFixes,
  auditImage,
  auditPlan,
  auditRates,
  criteriaSet,
  type FixedCriterion,
  type ScoredCriterion,
  setCriterion,
} from '../../auditPlans/types';
import { PREFIX } from '../slice';
import type { GroupID } from './groups';
import { createLists, documentFolders, evlCap, type NewPlan } from './types';

const EVALUATION_PLANS = main('evaluation/groups/{groupID}/plans');
const EVALUATION_REALITIES = main('evaluation/groups/{groupID}/realities');
const EVALUATION_DETAIL = main('evaluation/plans/{idKeHoach}');
const EVALUATION_PLAN_SUBMIT = main('evaluation/plans/{id}/submit');
const EVALUATION_PLAN_APPROVAL = main('evaluation/plans/{id}/approve');
const EVALUATION_PLAN_CANCEL = main('evaluation/plans/{id}/cancel');
const EVALUATION_PLAN_DELETE = main('evaluation/plans/{id}');
const EVALUATION_REALITY_SUBMIT = main('evaluation/realities/{id}/submit');
const EVALUATION_REALITY_APPROVAL = main('evaluation/realities/{id}/approve');
const EVALUATION_REALITY_CANCEL = main('evaluation/realities/{id}/cancel');
const EVALUATION_CREATE_INIT = main('evaluation/new');
const EVALUATION_SET_CRITERIA = main('evaluation/groups/{groupID}/criteria-sets');
const EVALUATION_SET_CRITERIA_DETAIL = main('evaluation/criteria-sets/{boTieuChiID}');
const EVALUATION_CREATE_SUBMIT_V2 = main('evaluation/groups/{groupID}/plans');
const EVALUATION_CAPS = main('evaluation/groups/{groupID}/caps');
const EVALUATION_CAP_DETAIL = main('evaluation/caps/{idThucTe}');
const EVALUATION_CAP_UPLOAD_IMAGES = main('evaluation/caps/{idThucTe}/criteria/{tieuChiID}/images');
const EVALUATION_CAP_IMAGE_DELETE = main('evaluation/images/{id}');
const EVALUATION_REPORT_DATA = main('evaluation/groups/{groupID}/report');
const EVALUATION_FILE_LIST = main('evaluation/documents');
const EVALUATION_FILE_DETAIL = main('evaluation/documents/{idKeHoach}');
const EVALUATION_FILE_UPLOAD = main('evaluation/documents/{idKeHoach}/folders/{idThuMuc}');
const EVALUATION_FILE_DELETE = main('evaluation/files/{id}');

const { reads, adds, addsAside, sets } = requestsOf(`${PREFIX}plans/`);

/** Says no more than which record it is. Those of several records go on side by side. */
const stepOf =
  (url: string, method: Method = 'put') =>
  (id: number) =>
    request<void>(fillUrl(url, { id }), method);
const step = (name: string, url: string, method?: Method) =>
  sets(name, stepOf(url, method), { per: id => id });

const month = (url: string) => (groupID: GroupID, thang: number, nam: number) =>
  told([auditPlan], request(fillUrl(url, { groupID }), 'get', { thang, nam }));
export const loadListPlan = reads('LOAD_LIST_PLAN', month(EVALUATION_PLANS));
export const loadListReality = reads('LOAD_LIST_REALITY', month(EVALUATION_REALITIES));
export const askDetail = (idKeHoach: number) =>
  told(auditDetail, request(fillUrl(EVALUATION_DETAIL, { idKeHoach })));
export const getDetail = reads('GET_DETAIL', askDetail);

export const submitPlan = step('SUBMIT_PLAN', EVALUATION_PLAN_SUBMIT);
export const approvalPlan = step('APPROVAL_PLAN', EVALUATION_PLAN_APPROVAL);
export const cancelPlan = step('CANCEL_PLAN', EVALUATION_PLAN_CANCEL);
export const onDeletePlan = step('DELETE_PLAN', EVALUATION_PLAN_DELETE, 'delete');

export const sendSubmit = stepOf(EVALUATION_REALITY_SUBMIT);
export const sendApproval = stepOf(EVALUATION_REALITY_APPROVAL);
export const sendCancel = stepOf(EVALUATION_REALITY_CANCEL);
export const submitReality = sets('SUBMIT_REALITY', sendSubmit, { per: id => id });
export const approvalReality = sets('APPROVAL_REALITY', sendApproval, { per: id => id });
export const cancelReality = sets('CANCEL_REALITY', sendCancel, { per: id => id });

export const getCreateListInit = reads('GET_CREATE_LIST_INIT', () =>
  told(createLists, request(EVALUATION_CREATE_INIT)),
);
export const loadDSBoTieuChi = reads('LOAD_SET_CRITERIA', (groupID: GroupID) =>
  told([criteriaSet], request(fillUrl(EVALUATION_SET_CRITERIA, { groupID }))),
);
export const loadDSTieuChi = reads('LOAD_LIST_CRITERIA', (boTieuChiID: number) =>
  told([setCriterion], request(fillUrl(EVALUATION_SET_CRITERIA_DETAIL, { boTieuChiID }))),
);
export const createEvaluationPlanV2 = adds('CREATE_PLAN_V2', (groupID: GroupID, plan: PlanDays & NewPlan) =>
  told({ id: 0 }, request(fillUrl(EVALUATION_CREATE_SUBMIT_V2, { groupID }), 'post', plan)),
);

const imagesToSend = (photos: readonly Photo[]) =>
  Promise.all(photos.map(async photo => ({ tenFile: photo.name, hinhAnh: await photoData([photo]) })));

/** Photos of a result that has an id have gone up by themselves. */
async function scoresToSend(idThucTe: number | undefined, list: readonly ScoredCriterion[]) {
  const tieuChi = list.map(async row => ({
    ...scoreToSend(row),
    images: idThucTe ? [] : await imagesToSend(row.localImages),
  }));
  return { idThucTe: idThucTe ?? null, tieuChi: await Promise.all(tieuChi) };
}

/** The first one makes the result, also where nothing is scored yet. */
export const storeScores = (
  idKeHoach: number,
  idThucTe: number | undefined,
  list: readonly ScoredCriterion[],
) =>
  told(
    { idThucTe: 0 },
    request(fillUrl(EVALUATION_DETAIL, { idKeHoach }), 'post', scoresToSend(idThucTe, list)),
  );
export const onEvaluateDetail = adds('EVALUATE_DETAIL', storeScores);

export const uploadCapImages = addsAside(
  'UPLOAD_IMAGES',
  (idThucTe: number, tieuChi_ID: number, photos: readonly Photo[]) =>
    told(
      [auditImage],
      request(
        fillUrl(EVALUATION_CAP_UPLOAD_IMAGES, { idThucTe, tieuChiID: tieuChi_ID }),
        'post',
        imagesToSend(photos),
      ),
    ).then(({ data, ...reply }) => ({ ...reply, data: data.map(image => ({ ...image, tieuChi_ID })) })),
  { per: (_, __, [{ id }]) => id },
);
export const deleteImage = step('DELETE_IMAGE', EVALUATION_CAP_IMAGE_DELETE, 'delete');

export const getListCaps = reads('GET_LIST_CAPS', (groupID: GroupID, tuNgay: string, denNgay: string) =>
  told([evlCap], request(fillUrl(EVALUATION_CAPS, { groupID }), 'get', { tuNgay, denNgay })),
);
export const loadCapDetail = reads('GET_CAP_DETAIL', (idThucTe: number) =>
  told(auditFixes, request(fillUrl(EVALUATION_CAP_DETAIL, { idThucTe }))),
);
export const updateCapEvaluation = adds('UPDATE_CAP', (idThucTe: number, list: readonly FixedCriterion[]) =>
  request<void>(
    fillUrl(EVALUATION_CAP_DETAIL, { idThucTe }),
    'post',
    list.map(row => ({ ...fixToSend(row), hinhAnh: null })),
  ),
);

/** For the report and the ranking alike. */
export const loadReportData = reads(
  'LOAD_REPORT_DATA',
  (groupID: GroupID, tuThang: string, denThang: string) =>
    told(auditRates, request(fillUrl(EVALUATION_REPORT_DATA, { groupID }), 'get', { tuThang, denThang })),
);

export const getListDocumentEvaluation = reads(
  'GET_LIST_DOCUMENT',
  (nhomTieuChuanID: GroupID, thang: number, nam: number) =>
    told([auditPlan], request(EVALUATION_FILE_LIST, 'get', { thang, nam, nhomTieuChuanID })),
);
export const getEVLFileDetail = reads('GET_FILE_DETAIL', (idKeHoach: number) =>
  told(documentFolders, request(fillUrl(EVALUATION_FILE_DETAIL, { idKeHoach }))),
);
export const uploadEVLFiles = adds(
  'UPLOAD_FILES',
  (idKeHoach: number, idThuMuc: number, files: readonly FormFile[]) =>
    told(
      { files: documentFolders.files },
      request(
        fillUrl(EVALUATION_FILE_UPLOAD, { idKeHoach, idThuMuc }),
        'post',
        formBody(files.map(file => ['files', { ...file, type: file.type || 'image/jpeg' }])),
      ),
    ),
  { per: (_, idThuMuc) => idThuMuc },
);
export const deleteEVLFile = step('DELETE_FILE', EVALUATION_FILE_DELETE, 'delete');
