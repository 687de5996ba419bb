import { Endpoints } from '@/config/endpoints';
import { base64Of } from '@/platform/files';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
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

const { reads, sets, sendsAside, deletes } = requestsOf(PREFIX);

export const loadAudit3SBranchAndFoods = reads('FOOD_START', () =>
  told(foodStart, request(Endpoints.AUDIT_3S_BRANCH_FOODS)),
);

export const loadAudit3SDetail = reads('FOOD_CHECK', (buocKiemTra: number, meal: Meal) =>
  told(foodCheck, request(Endpoints.AUDIT_3S_DETAIL, 'get', { buocKiemTra, ...meal })),
);
export const loadAuditST = reads('FOOD_SAMPLE', (meal: Meal) =>
  told(foodSample, request(Endpoints.AUDIT_ST_DETAIL, 'get', meal)),
);

const image = { index: 0, idFile: 0, url: '' };
type Head = Meal & { id: number | undefined };

export const submitAudit3SDetail = sets(
  'FOOD_CHECK_SAVE',
  (buocKiemTra: number, { id, donViID, ngay, caAn }: Head, lines: readonly Line<CheckedFood>[]) =>
    told(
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

export const updateAuditST = sets(
  'FOOD_SAMPLE_SAVE',
  ({ id, donViID, ngay, caAn }: Head, lines: readonly Line<SampledFood>[]) =>
    told(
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

/** Of a stored line, which needn't wait for the next save. */
export const uploadAuditSTImage = sendsAside(
  'FOOD_SAMPLE_IMAGE',
  (idLuuMau: number, idThucPham: number, photo: Photo) =>
    told(
      storedImage,
      request(
        fillUrl(Endpoints.AUDIT_ST_UPLOAD_IMAGE, { idLuuMau, idThucPham }),
        'post',
        base64Of(photo.uri).then(base64 => ({ base64 })),
      ),
    ),
  { per: (_, __, { id }) => id },
);

export const deleteFoodImage = deletes(
  'FOOD_IMAGE_DELETE',
  (idFile: number) => request<void>(fillUrl(Endpoints.AUDIT_3S_DELETE_IMAGE, { idFile }), 'delete'),
  { per: idFile => idFile },
);
