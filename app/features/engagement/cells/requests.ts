import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { DangVienSlice } from './slice';
import { cell, member, type MemberQuery } from './types';

const { reads } = requestsOf('app/features/dang_vien/', DangVienSlice);
const pages = pagesOf(DangVienSlice);

export const getListChiBo = reads('DANG_VIEN_GET_LIST_CHI_BO', () =>
  told({ results: [cell] }, request(Endpoints.DANG_VIEN_LIST_CHI_BO)),
);
export const getListDangVien = pages('DANG_VIEN_GET_LIST_DANG_VIEN', 'data', {
  ask: (query: MemberQuery, page) =>
    told({ results: [member] }, request(Endpoints.DANG_VIEN_LIST_DV_CB, 'get', { ...query, page })),
  rowsOf: ({ results }) => results,
});
