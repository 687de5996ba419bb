/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { type AreaPhoto, photoForm } from './requests';
import { SafetyBookSlice } from './slice';
import { PREFIX } from './types';

const { sends } = requestsOf(PREFIX, SafetyBookSlice);

/** Several photos at once; the screens send each by itself. */
export const on_UpdateKetQua_SafetyBook = sends('UPDATE', (id_KiemTra: number, photos: AreaPhoto[]) =>
  request<void>(Endpoints.SAFETY_BOOK_UPDATE, 'post', formBody(photoForm(photos, id_KiemTra))),
);
