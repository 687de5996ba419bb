import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import type { Told } from '@/utils/common';
import { randomID } from '@/utils/ids';

import { Endpoints } from '../endpoints';
import type { ChiNhanhItem, NhanSuItem } from '../types';
import type { ContactQuery } from './actions';

interface People {
  results: Told<NhanSuItem>;
}

export const getPeople = ({ search }: { search: string }, page: number) =>
  request<People>(Endpoints.HRM_LIST, 'get', { page, search });
export const searchPeople = (query: ContactQuery, page: number) =>
  request<People>(Endpoints.HRM_LIST_V3, 'get', { page, ...query });
export const getPerson = ({ search }: { search: string }) =>
  request<People>(Endpoints.HRM_GET_ONE, 'get', { page: 1, search });

/** Some back ends don't tell where the picture can be found again. */
export const uploadCover = (path: string) =>
  request<{ url?: string | null } | null>(
    Endpoints.UPLOAD_COVER_IMAGE,
    'post',
    formBody([['file', { uri: path, name: 'profile.jpg', type: 'image/jpeg' }]]),
  );

/** Under a new key each time: it says the same to end what it has begun. */
export const follow = (data: { maNS_follow: string }) =>
  request<{ message: string }>(Endpoints.HRM_FOLLOW_USER, 'post', data, true, {
    'Idempotency-Key': randomID(),
  });
export const getFollowed = () =>
  request<{ results: Told<{ maNS_Following: string }> }>(Endpoints.HRM_GET_LIST_FOLLOW_USER, 'get');
export const getFriends = () => request<People>(Endpoints.HRM_GET_LIST_FRIEND, 'get');
export const getBranches = () =>
  request<{ results: Told<ChiNhanhItem> }>(Endpoints.HRM_GET_LIST_CHI_NHANH, 'get');
