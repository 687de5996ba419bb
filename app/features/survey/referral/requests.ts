/*
 * Defines the requests of the referrals and the actions that run them, bound to `ReferralSlice`.
 * Responses with rows are described by the samples `referred` and `workArea`; the replies to
 * changes are left `unknown`. The list is loaded page by page into `data` of the slice.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { ReferralSlice } from './slice';
import { referred, type SavedReferral, workArea } from './types';

const { readsInPlace, creates, deletes, updates } = requestsOf('app/features/gtns/', ReferralSlice);
const pages = pagesOf(ReferralSlice);

export const askReferrals = (query: { page: number; search: string }) =>
  responseAs({ results: [referred] }, request(Endpoints.GT_NS_LIST, 'get', query));

export const getDM_KhuVucLamViec = readsInPlace('GT_NS_DM_KHUVUC_LV', () =>
  responseAs({ results: [workArea] }, request(Endpoints.GT_NS_DM_KHUVUC_LV)),
);

/**
 * Adding and updating post to the same address, so what tells them apart in the data is the ID.
 */
const save = (referral: SavedReferral) => request<unknown>(Endpoints.GT_NS_DM_UPDATE, 'post', referral);
export const onAdd_GTNS = creates('GT_NS_ADD', save);
/**
 * Keyed by the ID of the referral, which an update has to carry.
 */
export const onUpdate_GTNS = updates('GT_NS_UPDATE', save, { keyOf: ({ id }) => id });

export const onDelete_GTNS = deletes('GT_NS_DELETE', (id: number) =>
  request<unknown>(fillUrl(Endpoints.GT_NS_DELETE, { id }), 'delete', { id }),
);

/** Hides a referral for good: the app can't show it again. */
export const onArchive_GTNS = deletes('GT_NS_ARCHIVE', (id: number) =>
  request<unknown>(fillUrl(Endpoints.GT_NS_ARCHIVE, { id }), 'delete', { id }),
);

/**
 * The search text comes from the caller of the action, the page number from `pagesOf`.
 */
export const getList = pages('GT_NS_GET_LIST', 'data', {
  ask: (search: string, page) => askReferrals({ page, search }),
  rowsOf: ({ results }) => results,
});
