import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { resultsOf, told } from '@/store/told';

import { HrmSlice } from '../slice';
import { contact, employee, PREFIX } from '../types';
import type { ContactQuery } from './actions';

const { readsAside } = requestsOf(PREFIX, HrmSlice);

export const findPeople = ({ page, search }: { page: number; search: string }) =>
  told({ results: [contact] }, request(Endpoints.HRM_LIST, 'get', { page, search }));

export const searchPeople = (query: ContactQuery & { page: number }) =>
  told({ results: [contact] }, request(Endpoints.HRM_LIST_V3, 'get', query));

/** Looks somebody up by personnel code: on many screens, most of which show by themselves what they load. */
export const getListHrm_One = requestsOf(PREFIX).reads('HRM_GET_ONE', ({ search }: { search: string }) =>
  resultsOf([employee], request(Endpoints.HRM_GET_ONE, 'get', { page: 1, search })),
);

/** The people whom the user follows. */
export const getHrm_ListFriend = readsAside('HRM_GET_LIST_FRIEND', () =>
  resultsOf([contact], request(Endpoints.HRM_GET_LIST_FRIEND)),
);

export const getHrm_ListChiNhanh = readsAside('HRM_GET_LIST_CHI_NHANH', () =>
  resultsOf([{ maDonVi: '', tenChiNhanh: '' }], request(Endpoints.HRM_GET_LIST_CHI_NHANH)),
);

export const uploadCover = (path: string) =>
  request(
    Endpoints.UPLOAD_COVER_IMAGE,
    'post',
    formBody([['file', { uri: path, name: 'profile.jpg', type: 'image/jpeg' }]]),
  );

export const follow = (data: { maNS_follow: string }) =>
  told({ message: '' }, request(Endpoints.HRM_FOLLOW_USER, 'post', data));
export const getFollowed = () =>
  told({ results: [{ maNS_Following: '' }] }, request(Endpoints.HRM_GET_LIST_FOLLOW_USER));
