/*
 * Loads and saves the checks and samples of a meal, and uploads or deletes single photos. Each
 * response goes through `responseAs` with an example object of the expected shape, except that of
 * a deletion. Both saves leave it to `itemsToSend` to pick the changed lines and read their
 * photos, so the request is given a promise of its body.
 */
import { Endpoints } from '@/config/endpoints';
import { base64Of } from '@/platform/files';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import type { Photo } from '@/utils/photos';

import { PREFIX } from '../slice';
import { checkItem, itemsToSend, sampleItem } from './lines';
import {
  type CheckedFood,
  foodCheck,
  foodSample,
  foodStart,
  type Line,
  type Meal,
  type SampledFood,
  storedImage,
} from './types';

const { reads, updates, sendsInBackground, deletes } = requestsOf(PREFIX);

export const loadAudit3SBranchAndFoods = reads('FOOD_START', () =>
  responseAs(foodStart, request(Endpoints.AUDIT_3S_BRANCH_FOODS)),
);

export const loadAudit3SDetail = reads('FOOD_CHECK', (buocKiemTra: number, meal: Meal) =>
  responseAs(foodCheck, request(Endpoints.AUDIT_3S_DETAIL, 'get', { buocKiemTra, ...meal })),
);
export const loadAuditST = reads('FOOD_SAMPLE', (meal: Meal) =>
  responseAs(foodSample, request(Endpoints.AUDIT_ST_DETAIL, 'get', meal)),
);

/**
 * `index` is the photo's position in the request, by which `taken` finds the local photo that this
 * file ID and URL belong to.
 */
const image = { index: 0, idFile: 0, url: '' };
/**
 * Without an `id` the record is new, and null is sent for it.
 */
type Head = Meal & { id: number | undefined };

/**
 * The answer lists `foods` so that `taken` can give new lines their `idChiTiet`; the next save
 * then sends that instead of null.
 */
export const submitAudit3SDetail = updates(
  'FOOD_CHECK_SAVE',
  (buocKiemTra: number, { id, donViID, ngay, caAn }: Head, lines: readonly Line<CheckedFood>[]) =>
    responseAs(
      { idKiemTra: 0, images: [image], foods: [{ idChiTiet: 0, idThucPham: 0 }] },
      request(
        Endpoints.AUDIT_3S_SUBMIT,
        'post',
        itemsToSend(lines, checkItem, base64Of).then(foods => ({
          buocKiemTra,
          idKiemTra: id ?? null,
          donViID,
          ngayKiemTra: ngay,
          caAn,
          foods,
        })),
      ),
    ),
);

/**
 * No `foods` come back here, as a saved sample is identified by its food and has no ID of its own
 * to learn.
 */
export const updateAuditST = updates(
  'FOOD_SAMPLE_SAVE',
  ({ id, donViID, ngay, caAn }: Head, lines: readonly Line<SampledFood>[]) =>
    responseAs(
      { idLuuMau: 0, images: [image] },
      request(
        Endpoints.AUDIT_ST_UPDATE,
        'post',
        itemsToSend(lines, sampleItem, base64Of).then(items => ({
          idLuuMau: id ?? null,
          donViID,
          ngay,
          caAn,
          items,
        })),
      ),
    ),
);

/** Uploads a photo of a saved line, without waiting for the next save. */
export const uploadAuditSTImage = sendsInBackground(
  'FOOD_SAMPLE_IMAGE',
  (idLuuMau: number, idThucPham: number, photo: Photo) =>
    responseAs(
      storedImage,
      request(
        fillUrl(Endpoints.AUDIT_ST_UPLOAD_IMAGE, { idLuuMau, idThucPham }),
        'post',
        base64Of(photo.uri).then(base64 => ({ base64 })),
      ),
    ),
  { keyOf: (_, __, { id }) => id },
);

export const deleteFoodImage = deletes('FOOD_IMAGE_DELETE', (idFile: number) =>
  request<void>(fillUrl(Endpoints.AUDIT_3S_DELETE_IMAGE, { idFile }), 'delete'),
);
