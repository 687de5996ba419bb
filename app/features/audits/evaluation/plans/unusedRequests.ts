/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import type { Photo } from '@/utils/photos';

import type { PlanDays } from '../../auditPlans/PlanForm';
import { auditImage } from '../../auditPlans/types';
import { PREFIX } from '../slice';
import type { GroupID } from './groups';
import { imageToSend } from './requests';
import type { PlanAbout } from './types';

/**
 * Requests below are made under the prefix of the feature plus `plans/`. The first argument of
 * `responseAs` is a sample of the answer's shape, such as `{ id: 0 }` for a new plan.
 */
const { creates, updates, sendsInBackground } = requestsOf(`${PREFIX}plans/`);

/** A plan whose criteria and documents are chosen later. */
export const createPlan = creates('CREATE_PLAN', (groupID: GroupID, plan: PlanDays & PlanAbout) =>
  responseAs({ id: 0 }, request(fillUrl(Endpoints.EVALUATION_CREATE_SUBMIT, { groupID }), 'post', plan)),
);
/**
 * Sends the criteria set and the criteria picked from it together, for a plan that exists already.
 */
export const updateListCriteria = updates(
  'UPDATE_CRITERIA',
  (idKeHoach: number, boTieuChiID: number, tieuChi: readonly number[]) =>
    request<void>(fillUrl(Endpoints.EVALUATION_UPDATE_CRITERIA, { idKeHoach }), 'put', {
      boTieuChiID,
      tieuChi,
    }),
);
/**
 * The ids are wrapped in an object, as the body is `{ thuMuc: [3, 5] }` and not a bare list.
 */
export const updateListFolders = updates('UPDATE_FOLDERS', (idKeHoach: number, thuMuc: readonly number[]) =>
  request<void>(fillUrl(Endpoints.EVALUATION_UPDATE_FOLDER_FILES, { idKeHoach }), 'put', { thuMuc }),
);

/**
 * Sends one photo for one criterion of one evaluation. `keyOf` uses the `id` as key, which tells
 * uploads running at the same time apart.
 */
export const uploadRealityImage = sendsInBackground(
  'UPLOAD_IMAGE',
  (photo: Photo, tieuChiID: number, idThucTe: number) =>
    responseAs(
      auditImage,
      request(
        fillUrl(Endpoints.EVALUATION_CAP_IMAGE_UPLOAD, { idThucTe, tieuChiID }),
        'post',
        imageToSend(photo),
      ),
    ),
  { keyOf: ({ id }) => id },
);
