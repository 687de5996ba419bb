/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { TechnologySlice } from './slice';

const { reads } = requestsOf('app/features/technology/', TechnologySlice);

/** The branches with their sewing teams. */
export const getDS_ChiNhanh_PB = reads('TECHNOLOGY_LIST_CHI_NHANH_PB', () =>
  request<{ donvi: unknown }>(Endpoints.TECH_LIST_CN_PB),
);
