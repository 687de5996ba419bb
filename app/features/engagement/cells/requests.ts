import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { DangVienSlice, PREFIX } from './slice';
import { cell, member, type MemberQuery } from './types';

const { reads } = requestsOf(PREFIX, DangVienSlice);

export const getListChiBo = reads('DANG_VIEN_GET_LIST_CHI_BO', () =>
  told({ results: [cell] }, request(Endpoints.DANG_VIEN_LIST_CHI_BO)),
);

export const askMembers = (query: MemberQuery & { page: number }) =>
  told({ results: [member] }, request(Endpoints.DANG_VIEN_LIST_DV_CB, 'get', query));
