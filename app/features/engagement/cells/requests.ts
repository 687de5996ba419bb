import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { DangVienSlice } from './slice';
import { cell, member, type MemberQuery } from './types';

const { reads } = requestsOf('app/features/dang_vien/', DangVienSlice);
const pages = pagesOf(DangVienSlice);

export const getListChiBo = reads('DANG_VIEN_GET_LIST_CHI_BO', () =>
  responseAs({ results: [cell] }, request(Endpoints.DANG_VIEN_LIST_CHI_BO)),
);
export const getListDangVien = pages('DANG_VIEN_GET_LIST_DANG_VIEN', 'data', {
  ask: (query: MemberQuery, page) =>
    responseAs({ results: [member] }, request(Endpoints.DANG_VIEN_LIST_DV_CB, 'get', { ...query, page })),
  rowsOf: ({ results }) => results,
});
