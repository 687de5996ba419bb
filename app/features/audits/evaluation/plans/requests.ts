/*
 * Defines the requests of the plans area: plans, results and their scores, faults, reports and
 * documents. Each exported action wraps a request in the `requestsOf` helper that suits it, such
 * as `reads` or `deletes`. The functions that ask for lists are kept apart from their actions,
 * because the steps hand them to `onPlans` as well. Steps on a result need its ID first, which
 * `resultOf` looks up or, through `storeScores`, has created.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormFile } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { keepSent, sentOf } from '@/services/sentFiles';
import { requestsOf } from '@/store/requests';
import type { Photo } from '@/utils/photos';

import { onPlans } from '../../auditPlans/onPlans';
import type { PlanDays } from '../../auditPlans/PlanForm';
import { fixToSend, photoData, scoreToSend } from '../../auditPlans/sent';
import {
  auditDetail,
  auditFixes,
  auditImage,
  type AuditPlan,
  auditPlan,
  auditRates,
  criteriaSet,
  type FixedCriterion,
  type ScoredCriterion,
  setCriterion,
} from '../../auditPlans/types';
import { PREFIX } from '../slice';
import type { GroupID } from './groups';
import { documentFolders, evlCap, type EVLDocumentFile, type NewPlan, newPlanLists } from './types';

/**
 * `actions.ts` uses the same prefix, so a name must not occur in both.
 */
const { reads, creates, sends, sendsInBackground, deletes, updates, transitions } = requestsOf(
  `${PREFIX}plans/`,
);

/**
 * Says which list is meant. Steps and the deletion also take it, as `_list`: their own request
 * doesn't use it, but the list they belong to is asked for with it.
 */
export interface MonthOf {
  groupID: GroupID;
  thang: number;
  nam: number;
}
/**
 * The group becomes part of the path, while month and year go into the query.
 */
const month =
  (url: string) =>
  ({ groupID, ...query }: MonthOf) =>
    responseAs([auditPlan], request(fillUrl(url, { groupID }), 'get', query));
const askListPlan = month(Endpoints.EVALUATION_PLANS);
const askListReality = month(Endpoints.EVALUATION_REALITIES);
/**
 * Unlike the two lists above, this one takes the group in the query, under the name
 * `nhomTieuChuanID`.
 */
const askListDocument = ({ groupID, ...query }: MonthOf) =>
  responseAs(
    [auditPlan],
    request(Endpoints.EVALUATION_FILE_LIST, 'get', { ...query, nhomTieuChuanID: groupID }),
  );
export const loadListPlan = reads('LOAD_LIST_PLAN', askListPlan);
export const loadListReality = reads('LOAD_LIST_REALITY', askListReality);
export const getListDocumentEvaluation = reads('GET_LIST_DOCUMENT', askListDocument);

/**
 * A plain function besides the action, as `resultOf` needs the reply itself.
 */
const askDetail = (idKeHoach: number) =>
  responseAs(auditDetail, request(fillUrl(Endpoints.EVALUATION_DETAIL, { idKeHoach })));
export const getDetail = reads('GET_DETAIL', askDetail);

/**
 * Makes a step of a plan. The steps differ only in name and URL: the plan's ID in the path is all
 * that is sent.
 */
const planStep = (name: string, url: string) =>
  transitions(
    name,
    ({ idKeHoach }: AuditPlan, _list: MonthOf) => request<void>(fillUrl(url, { idKeHoach }), 'put'),
    onPlans(askListPlan),
  );
export const submitPlan = planStep('SUBMIT_PLAN', Endpoints.EVALUATION_PLAN_SUBMIT);
export const approvalPlan = planStep('APPROVAL_PLAN', Endpoints.EVALUATION_PLAN_APPROVAL);
export const cancelPlan = planStep('CANCEL_PLAN', Endpoints.EVALUATION_PLAN_CANCEL);
/** Isn't sent if a colleague has submitted the plan meanwhile. */
export const onDeletePlan = deletes(
  'DELETE_PLAN',
  ({ idKeHoach }: AuditPlan, _list: MonthOf) =>
    request<void>(fillUrl(Endpoints.EVALUATION_PLAN_DELETE, { idKeHoach }), 'delete'),
  onPlans(askListPlan),
);

/**
 * Returns the ID of a plan's result. If there is none yet, an empty save creates it, and the reloaded plan
 * contains its ID.
 */
async function resultOf({ idKeHoach, idThucTe }: AuditPlan) {
  const askId = async () => (await askDetail(idKeHoach)).data.detail.idThucTe;
  // An ID in the given plan saves a request. If it has none, the server is asked before anything
  // is created, as the result may exist by now.
  const known = idThucTe ?? (await askId());
  if (known !== undefined) return known;
  // Sends no result ID and no scores, so the body is `{ idThucTe: null, tieuChi: [] }`. It has to
  // be awaited, since the new ID can be read only after the result was created. If it fails, the
  // step fails too and isn't sent.
  await storeScores(idKeHoach, undefined, []);
  return askId();
}
/**
 * Makes a step of a result. `askPlans` has to ask for the list that the step is taken from, which
 * is why each step exists twice below: for the list of results and for that of documents.
 */
const resultStep = (name: string, url: string, askPlans: typeof askListReality) =>
  transitions(
    name,
    async (plan: AuditPlan, _list: MonthOf) =>
      request<void>(fillUrl(url, { idThucTe: (await resultOf(plan))! }), 'put'),
    onPlans(askPlans),
  );
const { EVALUATION_REALITY_SUBMIT, EVALUATION_REALITY_APPROVAL, EVALUATION_REALITY_CANCEL } = Endpoints;
export const submitReality = resultStep('SUBMIT_REALITY', EVALUATION_REALITY_SUBMIT, askListReality);
export const approvalReality = resultStep('APPROVAL_REALITY', EVALUATION_REALITY_APPROVAL, askListReality);
export const cancelReality = resultStep('CANCEL_REALITY', EVALUATION_REALITY_CANCEL, askListReality);
/** Steps for the list of documents, which is reloaded before they are sent. */
export const submitRealityOfPlan = resultStep(
  'SUBMIT_REALITY_OF_PLAN',
  EVALUATION_REALITY_SUBMIT,
  askListDocument,
);
export const approvalRealityOfPlan = resultStep(
  'APPROVAL_REALITY_OF_PLAN',
  EVALUATION_REALITY_APPROVAL,
  askListDocument,
);
export const cancelRealityOfPlan = resultStep(
  'CANCEL_REALITY_OF_PLAN',
  EVALUATION_REALITY_CANCEL,
  askListDocument,
);

export const getCreateListInit = reads('GET_CREATE_LIST_INIT', () =>
  responseAs(newPlanLists, request(Endpoints.EVALUATION_CREATE_INIT)),
);
export const loadDSBoTieuChi = reads('LOAD_SET_CRITERIA', (groupID: GroupID) =>
  responseAs([criteriaSet], request(fillUrl(Endpoints.EVALUATION_SET_CRITERIA, { groupID }))),
);
export const loadDSTieuChi = reads('LOAD_LIST_CRITERIA', (boTieuChiID: number) =>
  responseAs([setCriterion], request(fillUrl(Endpoints.EVALUATION_SET_CRITERIA_DETAIL, { boTieuChiID }))),
);
export const createEvaluationPlanV2 = creates(
  'CREATE_PLAN_V2',
  (groupID: GroupID, plan: PlanDays & NewPlan) =>
    responseAs({ id: 0 }, request(fillUrl(Endpoints.EVALUATION_CREATE_SUBMIT_V2, { groupID }), 'post', plan)),
);

/**
 * `photoData` takes a list, so the single photo is wrapped in one.
 */
export const imageToSend = async (photo: Photo) => ({
  tenFile: photo.name,
  hinhAnh: await photoData([photo]),
});
const imagesToSend = (photos: readonly Photo[]) => Promise.all(photos.map(imageToSend));

/**
 * Builds the body of a save, with the photos of each row. `Promise.all` keeps rows and photos in
 * their order, and a single photo that can't be read makes the whole save fail. Only `localImages`
 * are included, so photos that were saved before aren't sent again.
 */
async function scoresToSend(idThucTe: number | undefined, list: readonly ScoredCriterion[]) {
  const tieuChi = list.map(async row => ({
    ...scoreToSend(row),
    images: await imagesToSend(row.localImages),
  }));
  return { idThucTe: idThucTe ?? null, tieuChi: await Promise.all(tieuChi) };
}

/**
 * Used by the action below and, with an empty list, by `resultOf`. The body is passed on as a
 * promise, so the photos are still being read when `request` is called.
 */
const storeScores = (idKeHoach: number, idThucTe: number | undefined, list: readonly ScoredCriterion[]) =>
  request<void>(
    fillUrl(Endpoints.EVALUATION_REALITY_EVALUATE, { idKeHoach }),
    'post',
    scoresToSend(idThucTe, list),
  );
export const onEvaluateDetail = updates('EVALUATE_DETAIL', storeScores);

/**
 * Each returned image is given the ID of the criterion it was sent for, so that it can be matched
 * to its row. The upload is keyed by the ID of its first photo, so `photos` must not be empty:
 * `keyOf` would throw.
 */
export const uploadCapImages = sendsInBackground(
  'UPLOAD_IMAGES',
  (idThucTe: number, tieuChi_ID: number, photos: readonly Photo[]) =>
    responseAs(
      [auditImage],
      request(
        fillUrl(Endpoints.EVALUATION_CAP_UPLOAD_IMAGES, { idThucTe, tieuChiID: tieuChi_ID }),
        'post',
        imagesToSend(photos),
      ),
    ).then(({ data, ...reply }) => ({ ...reply, data: data.map(image => ({ ...image, tieuChi_ID })) })),
  { keyOf: (_, __, [{ id }]) => id },
);
/**
 * Fault photos and documents are both deleted by their file ID alone, so they share this.
 */
const deletesFile = (name: string, url: string) =>
  deletes(name, (idFile: number) => request<void>(fillUrl(url, { idFile }), 'delete'));
export const deleteImage = deletesFile('DELETE_IMAGE', Endpoints.EVALUATION_CAP_IMAGE_DELETE);

export const getListCaps = reads('GET_LIST_CAPS', (groupID: GroupID, tuNgay: string, denNgay: string) =>
  responseAs([evlCap], request(fillUrl(Endpoints.EVALUATION_CAPS, { groupID }), 'get', { tuNgay, denNgay })),
);
export const loadCapDetail = reads('GET_CAP_DETAIL', (idThucTe: number) =>
  responseAs(auditFixes, request(fillUrl(Endpoints.EVALUATION_CAP_DETAIL, { idThucTe }))),
);
/**
 * Photos have a request of their own, `uploadCapImages`, so `hinhAnh` is null here. It has to
 * follow the spread to replace whatever `fixToSend` put there.
 */
export const updateCapEvaluation = updates(
  'UPDATE_CAP',
  (idThucTe: number, list: readonly FixedCriterion[]) =>
    request<void>(
      fillUrl(Endpoints.EVALUATION_CAP_UPDATE, { idThucTe }),
      'post',
      list.map(row => ({ ...fixToSend(row), hinhAnh: null })),
    ),
);

/** For the report and the ranking alike. */
export const loadReportData = reads(
  'LOAD_REPORT_DATA',
  (groupID: GroupID, tuThang: string, denThang: string) =>
    responseAs(
      auditRates,
      request(fillUrl(Endpoints.EVALUATION_REPORT_DATA, { groupID }), 'get', { tuThang, denThang }),
    ),
);

/**
 * Files are kept and looked up under this name, so `keepSent` and `sentOf` have to be given the
 * same one.
 */
const DOCUMENT = 'evaluation document';
/** Files uploaded from this phone keep their name, as some back ends don't return it. */
const withName = (file: EVLDocumentFile) => ({
  ...file,
  tenFile: file.tenFile || (sentOf(DOCUMENT, file.idFile)[0]?.name ?? ''),
});
/**
 * Fills in empty names before the data reaches the screen. A file that wasn't sent from this phone
 * keeps its empty name, and proofs are passed on as they came, since uploads from here are listed
 * among `files`.
 */
export const getEVLFileDetail = reads('GET_FILE_DETAIL', (idKeHoach: number) =>
  responseAs(documentFolders, request(fillUrl(Endpoints.EVALUATION_FILE_DETAIL, { idKeHoach }))).then(
    ({ data, ...reply }) => ({ ...reply, data: { ...data, files: data.files.map(withName) } }),
  ),
);
/**
 * Sends all picked files in one form, each as a part named `files`. A file without a type is sent
 * as 'image/jpeg'. The upload is keyed by the folder's ID, without that of the plan.
 */
export const uploadEVLFiles = sends(
  'UPLOAD_FILES',
  (idKeHoach: number, idThuMuc: number, files: readonly FormFile[]) =>
    responseAs(
      { files: [{ idFile: 0 }] },
      request(
        fillUrl(Endpoints.EVALUATION_FILE_UPLOAD, { idKeHoach, idThuMuc }),
        'post',
        formBody(files.map(file => ['files', { ...file, type: file.type || 'image/jpeg' }])),
      ),
    ).then(reply => {
      // Remembers the files under their new IDs, from which `withName` takes a missing name. This
      // has to happen before the reply is returned, because the documents are reloaded after the
      // upload and the names are looked up then.
      keepSent(
        DOCUMENT,
        reply.data.files.map(({ idFile }) => idFile),
        files,
      );
      return reply;
    }),
  { keyOf: (_, idThuMuc) => idThuMuc },
);
export const deleteEVLFile = deletesFile('DELETE_FILE', Endpoints.EVALUATION_FILE_DELETE);
