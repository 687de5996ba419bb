/*
 * Makes the requests about people and gives their answers a known shape. Reads built with
 * `requestsOf` can be handed straight to a hook such as `useFetch`. The plain functions just
 * return the promise of a request, and leave paging and state to whoever calls them.
 */
import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs, resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import { contact, employee, PREFIX } from '../types';
import type { ContactQuery } from './actions';

const { readsInBackground } = requestsOf(PREFIX, HrmSlice);

/**
 * Searches by text alone, one page per call; the caller counts the pages.
 */
export const findPeople = ({ page, search }: { page: number; search: string }) =>
  responseAs({ results: [contact] }, request(Endpoints.HRM_LIST, 'get', { page, search }));

/**
 * The query's fields go out beside `page`, with null for each limit that is not set.
 */
export const searchPeople = (query: ContactQuery & { page: number }) =>
  responseAs({ results: [contact] }, request(Endpoints.HRM_LIST_V3, 'get', query));

/**
 * Finds a person by personnel code. Without a slice, as it is used on many screens, most of which have their
 * own loading indicator.
 */
export const getListHrm_One = requestsOf(PREFIX).reads('HRM_GET_ONE', ({ search }: { search: string }) =>
  resultsAs([employee], request(Endpoints.HRM_GET_ONE, 'get', { page: 1, search })),
);

/** The people whom the user follows. */
export const getHrm_ListFriend = readsInBackground('HRM_GET_LIST_FRIEND', () =>
  resultsAs([contact], request(Endpoints.HRM_GET_LIST_FRIEND)),
);

/**
 * Units for the filter: `maDonVi` is what the query sends, `tenChiNhanh` what the chips show.
 */
export const getHrm_ListChiNhanh = readsInBackground('HRM_GET_LIST_CHI_NHANH', () =>
  resultsAs([{ maDonVi: '', tenChiNhanh: '' }], request(Endpoints.HRM_GET_LIST_CHI_NHANH)),
);

export const uploadCover = (path: string) =>
  request(
    Endpoints.UPLOAD_COVER_IMAGE,
    'post',
    formBody([['file', { uri: path, name: 'profile.jpg', type: 'image/jpeg' }]]),
  );

/**
 * The same call follows and unfollows, so sending it twice is not the same as sending it once.
 */
export const follow = (data: { maNS_follow: string }) =>
  responseAs({ message: '' }, request(Endpoints.HRM_FOLLOW_USER, 'post', data));
/**
 * These rows hold codes under `maNS_Following`, unlike `getHrm_ListFriend`, which gives whole
 * contacts.
 */
export const getFollowed = () =>
  responseAs({ results: [{ maNS_Following: '' }] }, request(Endpoints.HRM_GET_LIST_FOLLOW_USER));
