/*
 * Sends the requests for personnel records. Relatives and former employers are changed in the same
 * way at different addresses, so three builders take an address and return the function that the
 * sagas call. An addition names the person in the address; an edit or a removal names the entry.
 */
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import { Endpoints } from '../endpoints';
import type { Added, Edited, Outcome } from './actions';
import type { ProfileSection, RelationKind, RelativeCandidate } from './types';

export const getProfile = (query: { maNS_ID: number }) =>
  request<Told<ProfileSection>>(Endpoints.HRM_DETAIL, 'get', query);
export const getRelationKinds = () => request<Told<RelationKind>>(Endpoints.HRM_RELATIVES, 'get');
export const searchRelative = ({ maNS }: { maNS: string }) =>
  request<Told<RelativeCandidate>>(Endpoints.HRM_SEARCH_RELATIVE_QEL, 'get', { maNS });

/**
 * The person goes into the query and the entry alone into the body: for person 12 the address ends
 * in `?maNS_ID=12`.
 */
const adds =
  (address: string) =>
  <R>({ maNS_ID, param }: Added<R>) =>
    request<Outcome>(fillUrl(`${address}?maNS_ID={maNS_ID}`, { maNS_ID }), 'post', param);
/**
 * Only `id` and `param` are sent; anything else that the action carries stays on the phone.
 */
const edits =
  (address: string) =>
  <R>({ id, param }: Edited<R>) =>
    request<Outcome>(fillUrl(address, { id }), 'put', param);
const removes =
  (address: string) =>
  ({ id }: { id: number }) =>
    request<Outcome>(fillUrl(address, { id }), 'delete');

export const addRelative = adds(Endpoints.HRM_ADD_RELATIVES);
export const editRelative = edits(Endpoints.HRM_EDIT_RELATIVES);
export const removeRelative = removes(Endpoints.HRM_DEL_RELATIVES);
export const addEmployer = adds(Endpoints.HRM_ADD_CONG_TY_CU);
export const editEmployer = edits(Endpoints.HRM_EDIT_CONG_TY_CU);
export const removeEmployer = removes(Endpoints.HRM_DEL_CONG_TY_CU);
