/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { IdeasDetailSlice } from './slice';
import { rating } from './types';

const { reads } = requestsOf(PREFIX, IdeasDetailSlice);

/** Reads the details of an idea's grade. */
export const xemChiTietDanhGia = reads('IDEAS_DETAIL_CHI_TIET_DANH_GIA', (idYTuong: number) =>
  resultsAs(maybe(rating), request(Endpoints.IDEAS_CHI_TIET_DANH_GIA, 'get', { idYTuong })),
);
